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
import { useOnForeground } from '@/hooks/useOnForeground';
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
  const [isFetching, setIsFetching] = useState(id !== '');
  /** `shown` is what the shopper sees, even before the next render; `saved` is what the back end is known to have. */
  const versions = useRef<{ shown?: ClubList; saved?: ClubList }>({});

  const show = (list: ClubList) => {
    versions.current.shown = list;
    setDetails(list);
  };

  const fetchList = async () => {
    const list = (await fetchFresh(CLUB_SHOPPING_LIST_QUERY, { clubShoppingListId: id })).data?.clubShoppingList;
    // Doesn't overwrite changes that aren't saved yet.
    if (list && versions.current.shown === versions.current.saved) {
      const items = list.items.map(({ name, checked }) => ({ name, checked }));
      versions.current.saved = { name: list.name, items };
      show(versions.current.saved);
    }
    setIsFetching(false);
  };

  /** Queues a write. It's skipped unless the same shopper is still logged in when its turn comes. */
  const queueWrite = (task: () => Promise<void>) =>
    runInSequence(id, async () => {
      if (readTokens().token && cacheAccess.readQuery(ME_QUERY)?.me?.id === shopperId) await task();
    });

  const saveWholeList = async (list: ClubList) => {
    const { data } = await update({ variables: { updateClubShoppingListId: id, ...list } });
    if (data) versions.current.saved = list;
  };

  const change = (edit: (items: ClubItem[]) => ClubItem[], addedName?: string) => {
    const previous = versions.current.shown;
    if (!previous) return;
    const list = { ...previous, items: edit(previous.items) };
    show(list);
    void queueWrite(async () => {
      // A new item is sent alone, unless an earlier write has failed: the whole list then includes both changes.
      if (addedName === undefined || versions.current.saved !== previous) return saveWholeList(list);
      const { data } = await add({ variables: { clubShoppingListIds: [id], name: addedName } });
      if (data) versions.current.saved = list;
    });
  };

  const onOpened = useEffectEvent(() => id && runInSequence(id, fetchList));
  // The last chance to save changes whose write has failed.
  const onLeft = useEffectEvent(() =>
    queueWrite(async () => {
      const { shown, saved } = versions.current;
      if (shown && shown !== saved) await saveWholeList(shown);
    }),
  );
  useEffect(() => {
    void onOpened();
    return () => void onLeft();
  }, []);
  // Each save replaces the whole list, which another phone may have changed meanwhile.
  useOnForeground(() => void (id && runInSequence(id, fetchList)));

  return {
    /** Undefined until it has loaded. */
    details,
    isFetching,
    onRefresh: () => {
      setIsFetching(true);
      void runInSequence(id, fetchList);
    },
    onAddItem: (name: string) => change((items) => [...items, { name, checked: false }], name),
    onToggleCheck: (index: number, checked: boolean) =>
      change((items) => items.map((item, i) => (i === index ? { ...item, checked } : item))),
    onDeleteItem(index: number) {
      // The item that was rendered at this index: by a second press, the next one may have moved there.
      const removed = details?.items[index];
      change((items) => items.filter((item) => item !== removed));
    },
  };
}
