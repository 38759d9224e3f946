import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  CLUB_SHOPPING_LIST_QUERY,
  ME_QUERY,
  useAddItemToClubShoppingListsMutation,
  useUpdateClubShoppingListItemsMutation,
} from '@/api';
import { cacheAccess } from '@/client/cache';
import { isUnanswered, outcomeOf } from '@/client/errors';
import type { RequestContext } from '@/client/operations';
import { readTokens } from '@/client/tokens';
import { useFetchFresh } from '@/client/useFetchFresh';
import { useRetry } from '@/client/useRetry';
import { useOnForeground } from '@/hooks/useOnForeground';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { isSameText } from '@/utils/isSameText';
import { runInSequence } from '../runInSequence';

export interface ClubItem {
  name: string;
  checked: boolean;
}
interface ClubList {
  name: string;
  items: ClubItem[];
}

/** A change to the items. Until it's saved, it's applied to each list that's fetched. */
type Edit = (items: ClubItem[]) => ClubItem[];

const itemsNamed = (name: string, items: ClubItem[]) => items.filter((item) => isSameText(item.name, name));

/** Adds an item, unless there are more of that name than the shopper saw: then it was added already. */
function addition(name: string, seen: ClubItem[]): Edit {
  const { length } = itemsNamed(name, seen);
  return (items) => (itemsNamed(name, items).length > length ? items : [...items, { name, checked: false }]);
}

/**
 * Replaces the item that the shopper saw at this index. Items have no ids and may have moved since, so it's found as
 * the n-th of its name. If there are fewer of that name than the shopper saw, it was removed already.
 */
function replacement(index: number, seen: ClubItem[], replace: (item: ClubItem) => ClubItem[]): Edit {
  const item = seen[index]!;
  const namesakes = itemsNamed(item.name, seen);
  return (items) => {
    const found = itemsNamed(item.name, items);
    if (found.length < namesakes.length) return items;
    const replaced = found[namesakes.indexOf(item)];
    return items.flatMap((each) => (each === replaced ? replace(each) : each));
  };
}

/** One club list. Changes show at once and are saved one write at a time. */
export function useShoppingListDetails(id: string) {
  const shopperId = useConsumer().consumerData?.id;
  const fetchFresh = useFetchFresh();
  const { showUnexpectedWarning } = useSnackBar();
  const [update] = useUpdateClubShoppingListItemsMutation({ onError: () => {} });
  const [add] = useAddItemToClubShoppingListsMutation({ onError: showUnexpectedWarning });

  const [details, setDetails] = useState<ClubList>();
  const [isFetching, setIsFetching] = useState(id !== '');
  const [wasUnanswered, setWasUnanswered] = useState(false);
  const unsaved = useRef<Edit[]>([]);

  const isSameShopper = () => readTokens().token && cacheAccess.readQuery(ME_QUERY)?.me?.id === shopperId;

  const fetchList = (context?: RequestContext) =>
    fetchFresh(CLUB_SHOPPING_LIST_QUERY, { clubShoppingListId: id }, context);

  /**
   * Fetches the list and saves it with the unsaved edits, if there are any. A save replaces the whole list, so it has to
   * include what another phone has changed.
   */
  const sync = async (repeats = 2) => {
    const { data, error } = await fetchList();
    setIsFetching(false);
    setWasUnanswered(isUnanswered(error));
    const edits = [...unsaved.current];
    const canSave = edits.length > 0 && isSameShopper();
    if (!data?.clubShoppingList) {
      if (canSave) showUnexpectedWarning(error);
      return;
    }
    const { name, items } = data.clubShoppingList;
    const fetched = items.map((item) => ({ name: item.name, checked: item.checked }));
    const list = { name, items: edits.reduce((edited, edit) => edit(edited), fetched) };
    setDetails(list);
    if (!canSave) return;
    const saved = await update({ variables: { updateClubShoppingListId: id, ...list } });
    if (saved.data) unsaved.current.splice(0, edits.length);
    else if (repeats > 0 && outcomeOf(saved.error) === 'lost') await sync(repeats - 1);
    else if (saved.error) showUnexpectedWarning(saved.error);
  };
  const refresh = () => void (id && runInSequence(id, sync));

  /** Queues a write. It's skipped unless the same shopper is still logged in when its turn comes. */
  const queueWrite = (write: () => Promise<void>) =>
    void runInSequence(id, async () => {
      if (unsaved.current.length && isSameShopper()) await write();
    });

  const change = (edit: Edit, addedName?: string) => {
    unsaved.current.push(edit);
    setDetails((list) => list && { ...list, items: edit(list.items) });
    queueWrite(async () => {
      // A new item is sent alone, unless an earlier edit is still unsaved: the whole list then includes both.
      if (addedName === undefined || unsaved.current[0] !== edit) return sync();
      const { data } = await add({ variables: { clubShoppingListIds: [id], name: addedName } });
      if (data) unsaved.current.shift();
    });
  };

  const onOpened = useEffectEvent(refresh);
  // The last chance to save changes whose write has failed.
  const onLeft = useEffectEvent(() => queueWrite(sync));
  useEffect(() => {
    onOpened();
    return () => onLeft();
  }, []);
  // Shows what another phone has changed meanwhile.
  useOnForeground(refresh);
  // A request outside the queue finds out whether there's a response: the shopper's own retry doesn't wait for it.
  useRetry(wasUnanswered && !details, async (context) => {
    const { error } = await fetchList(context);
    if (!isUnanswered(error)) await runInSequence(id, sync);
  });

  const seen = details?.items ?? [];
  return {
    /** Undefined until it has loaded. */
    details,
    isFetching,
    onRefresh: () => {
      setIsFetching(true);
      refresh();
    },
    onAddItem: (name: string) => change(addition(name, seen), name),
    onToggleCheck: (index: number, checked: boolean) =>
      change(replacement(index, seen, (item) => [{ ...item, checked }])),
    onDeleteItem: (index: number) => change(replacement(index, seen, () => [])),
  };
}
