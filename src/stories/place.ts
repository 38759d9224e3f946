import { goTo, useAddress } from './address';

/** "Button/Basic@flag-emporio": a story, or all of a component, in the colours of a retailer. */
export function usePlace() {
  const [path = '', retailer] = useAddress().split('@');
  const write = (path: string, retailer?: string) => goTo(retailer ? `${path}@${retailer}` : path);
  return {
    path,
    retailer,
    open: (path: string) => write(path, retailer),
    dressAs: (retailer: string) => write(path, retailer),
  };
}
