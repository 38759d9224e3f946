import { useSyncExternalStore } from 'react';

const read = () => decodeURIComponent(location.hash.slice(1));

function subscribe(onChange: () => void) {
  addEventListener('hashchange', onChange);
  return () => removeEventListener('hashchange', onChange);
}

/** What stands after "#" in the address: nothing for the list. */
export const useAddress = () => useSyncExternalStore(subscribe, read);

export function goTo(next: string) {
  location.hash = next;
}
