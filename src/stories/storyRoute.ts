import { setLocation, useLocation } from './location';

/**
 * Reads and sets the route, such as "Button/Basic@flag-emporio": a story, or all of a component, in a flag's colours.
 */
export function useStoryRoute() {
  const [path = '', flagId] = useLocation().split('@');
  const write = (path: string, flagId?: string) => setLocation(flagId ? `${path}@${flagId}` : path);
  return {
    path,
    flagId,
    open: (path: string) => write(path, flagId),
    setFlag: (flagId: string) => write(path, flagId),
  };
}
