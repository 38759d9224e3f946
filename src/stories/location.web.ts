import { useSyncExternalStore } from 'react';

const read = () => decodeURIComponent(location.hash.slice(1));

function subscribe(onChange: () => void) {
  addEventListener('hashchange', onChange);
  return () => removeEventListener('hashchange', onChange);
}

/** Returns the path of the open story, which is the URL's hash; empty for the list. */
export const useLocation = () => useSyncExternalStore(subscribe, read);

export function setLocation(next: string) {
  location.hash = next;
}
