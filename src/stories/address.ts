import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { storage } from '@/platform/storage';

const address = makeVar(storage.get('story') ?? '');

/** Where the reader is: nowhere for the list. A phone comes back to it after a reload. */
export const useAddress = () => useReactiveVar(address);

export function goTo(next: string) {
  storage.set('story', next);
  address(next);
}
