import { setLocation, useLocation } from './location';

/** Reads a path such as "Button/Basic@flag-emporio": a story, or all of a component, in the colours of a retailer. */
export function useStoryRoute() {
  const [path = '', retailer] = useLocation().split('@');
  const write = (path: string, retailer?: string) => setLocation(retailer ? `${path}@${retailer}` : path);
  return {
    path,
    retailer,
    open: (path: string) => write(path, retailer),
    setRetailer: (retailer: string) => write(path, retailer),
  };
}
