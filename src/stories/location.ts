import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { storage } from '@/platform/storage';

const path = makeVar(storage.get('story') ?? '');

/** Returns the path of the open story, empty for the list. It's saved, so that a phone returns to it after a reload. */
export const useLocation = () => useReactiveVar(path);

export function setLocation(next: string) {
  storage.set('story', next);
  path(next);
}
