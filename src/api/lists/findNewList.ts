import { isSameText } from '@/utils/isSameText';

interface NamedList {
  id: string;
  name: string;
}

/** Finds the list of this name that wasn't there before. */
export const findNewList = <List extends NamedList>(
  name: string,
  now: readonly List[],
  before: readonly NamedList[] = [],
) => now.findLast((list) => isSameText(list.name, name) && !before.some(({ id }) => id === list.id));
