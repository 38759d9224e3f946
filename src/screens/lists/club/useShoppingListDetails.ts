import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  CLUB_SHOPPING_LIST_QUERY,
  ME_QUERY,
  useAddItemToClubShoppingListsMutation,
  useUpdateClubShoppingListMutation,
} from '@/api';
import { cacheAccess } from '@/client/cache';
import { readTokens } from '@/client/tokens';
import { useAsk } from '@/client/useAsk';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { inTurn } from '../inTurn';

export interface ClubItem {
  name: string;
  checked: boolean;
}
interface ClubList {
  name: string;
  items: ClubItem[];
}

/** One club list. It changes on the screen at once; the server follows, one write at a time. */
export function useShoppingListDetails(id: string) {
  const shopperId = useConsumer().consumerData?.id;
  const ask = useAsk();
  const { warnUnexpected } = useSnackBar();
  const [update] = useUpdateClubShoppingListMutation({ onError: warnUnexpected });
  const [add] = useAddItemToClubShoppingListsMutation({ onError: warnUnexpected });

  const [details, setDetails] = useState<ClubList>();
  const [isReading, setIsReading] = useState(id !== '');
  /** What the shopper sees, also between two renders, and what the server is known to have. */
  const held = useRef<{ shown?: ClubList; saved?: ClubList }>({});

  const show = (list: ClubList) => {
    held.current.shown = list;
    setDetails(list);
  };

  const read = async () => {
    const list = (await ask(CLUB_SHOPPING_LIST_QUERY, { clubShoppingListId: id })).data?.clubShoppingList;
    // What the server hasn't got yet stays on the screen.
    if (list && held.current.shown === held.current.saved) {
      const items = list.items.map(({ name, checked }) => ({ name, checked }));
      held.current.saved = { name: list.name, items };
      show(held.current.saved);
    }
    setIsReading(false);
  };

  /** When its turn comes, or the screen goes, her session may have ended and another shopper be logged in. */
  const write = (task: () => Promise<void>) =>
    inTurn(id, async () => {
      if (readTokens().token && cacheAccess.readQuery(ME_QUERY)?.me?.id === shopperId) await task();
    });

  const saveWhole = async (list: ClubList) => {
    const { data } = await update({ variables: { updateClubShoppingListId: id, ...list } });
    if (data) held.current.saved = list;
  };

  const change = (edit: (items: ClubItem[]) => ClubItem[], addedName?: string) => {
    const before = held.current.shown;
    if (!before) return;
    const list = { ...before, items: edit(before.items) };
    show(list);
    void write(async () => {
      // After a write that failed, the whole list goes out: it carries that change too.
      if (addedName === undefined || held.current.saved !== before) return saveWhole(list);
      const { data } = await add({ variables: { clubShoppingListIds: [id], name: addedName } });
      if (data) held.current.saved = list;
    });
  };

  const onOpened = useEffectEvent(() => id && inTurn(id, read));
  // The last chance for what a failed write has left on the screen alone.
  const onLeft = useEffectEvent(() =>
    write(async () => {
      const { shown, saved } = held.current;
      if (shown && shown !== saved) await saveWhole(shown);
    }),
  );
  useEffect(() => {
    void onOpened();
    return () => void onLeft();
  }, []);

  return {
    /** Absent until it has been loaded. */
    details,
    isReading,
    onRefresh: () => {
      setIsReading(true);
      void inTurn(id, read);
    },
    onAddItem: (name: string) => change((items) => [...items, { name, checked: false }], name),
    onToggleCheck: (index: number, checked: boolean) =>
      change((items) => items.map((item, place) => (place === index ? { ...item, checked } : item))),
    onDeleteItem(index: number) {
      // As it was drawn: at a second press the next item may have its place.
      const removed = details?.items[index];
      change((items) => items.filter((item) => item !== removed));
    },
  };
}
