import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  CLUB_SHOPPING_LIST_QUERY,
  ME_QUERY,
  useAddItemToClubShoppingListsMutation,
  useUpdateClubShoppingListMutation,
} from '@/api';
import { cacheAccess } from '@/client/cache';
import { readTokens } from '@/client/tokens';
import { useFetchFresh } from '@/client/useFetchFresh';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { runInSequence } from '../runInSequence';

export interface ClubItem {
  name: string;
  checked: boolean;
}
interface ClubList {
  name: string;
  items: ClubItem[];
}

/** One club list. Changes show at once and are saved one write at a time. */
export function useShoppingListDetails(id: string) {
  const shopperId = useConsumer().consumerData?.id;
  const fetchFresh = useFetchFresh();
  const { showUnexpectedWarning } = useSnackBar();
  const [update] = useUpdateClubShoppingListMutation({ onError: showUnexpectedWarning });
  const [add] = useAddItemToClubShoppingListsMutation({ onError: showUnexpectedWarning });

  const [details, setDetails] = useState<ClubList>();
  const [isReading, setIsReading] = useState(id !== '');
  /** `shown` is what the shopper sees, even before the next render; `saved` is what the back end is known to have. */
  const held = useRef<{ shown?: ClubList; saved?: ClubList }>({});

  const show = (list: ClubList) => {
    held.current.shown = list;
    setDetails(list);
  };

  const read = async () => {
    const list = (await fetchFresh(CLUB_SHOPPING_LIST_QUERY, { clubShoppingListId: id })).data?.clubShoppingList;
    // Doesn't overwrite changes that aren't saved yet.
    if (list && held.current.shown === held.current.saved) {
      const items = list.items.map(({ name, checked }) => ({ name, checked }));
      held.current.saved = { name: list.name, items };
      show(held.current.saved);
    }
    setIsReading(false);
  };

  /** By the time it runs, or after the screen has gone, another shopper may be logged in. */
  const write = (task: () => Promise<void>) =>
    runInSequence(id, async () => {
      if (readTokens().token && cacheAccess.readQuery(ME_QUERY)?.me?.id === shopperId) await task();
    });

  const saveWholeList = async (list: ClubList) => {
    const { data } = await update({ variables: { updateClubShoppingListId: id, ...list } });
    if (data) held.current.saved = list;
  };

  const change = (edit: (items: ClubItem[]) => ClubItem[], addedName?: string) => {
    const before = held.current.shown;
    if (!before) return;
    const list = { ...before, items: edit(before.items) };
    show(list);
    void write(async () => {
      // After a failed write the whole list is sent, which includes this change.
      if (addedName === undefined || held.current.saved !== before) return saveWholeList(list);
      const { data } = await add({ variables: { clubShoppingListIds: [id], name: addedName } });
      if (data) held.current.saved = list;
    });
  };

  const onOpened = useEffectEvent(() => id && runInSequence(id, read));
  // The last chance to save what a failed write has left on the screen alone.
  const onLeft = useEffectEvent(() =>
    write(async () => {
      const { shown, saved } = held.current;
      if (shown && shown !== saved) await saveWholeList(shown);
    }),
  );
  useEffect(() => {
    void onOpened();
    return () => void onLeft();
  }, []);

  return {
    /** Undefined until it has loaded. */
    details,
    isReading,
    onRefresh: () => {
      setIsReading(true);
      void runInSequence(id, read);
    },
    onAddItem: (name: string) => change((items) => [...items, { name, checked: false }], name),
    onToggleCheck: (index: number, checked: boolean) =>
      change((items) => items.map((item, i) => (i === index ? { ...item, checked } : item))),
    onDeleteItem(index: number) {
      // The item as rendered: at a second press, the next one may have its index.
      const removed = details?.items[index];
      change((items) => items.filter((item) => item !== removed));
    },
  };
}
