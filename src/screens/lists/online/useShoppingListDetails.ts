import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  SHOPPING_LIST_DETAILS_QUERY,
  SHOPPING_LISTS_QUERY,
  useDeleteShoppingListItemsMutation,
  useUpdateShoppingListItemsMutation,
} from '@/api';
import type { ShoppingListDetailsQuery } from '@/api/types.generated';
import { outcomeOf } from '@/client/operations';
import { useAsk } from '@/client/useAsk';
import { useSnackBar } from '@/hooks/useSnackBar';
import { inTurn } from '../inTurn';

type ReadEntry = NonNullable<ShoppingListDetailsQuery['shoppingListItems']>['items'][number];
export type Entry = ReadEntry & { product: NonNullable<ReadEntry['product']> };
type Ticks = ReadonlyMap<string, boolean>;

const PAGE_SIZE = 10;
/** A burst of ticks is one request. */
const TICKS_WAIT = 600;

const ticked = <Item extends { modelId: string; checked: boolean }>(items: readonly Item[], ticks: Ticks) =>
  items.map((item) => (ticks.has(item.modelId) ? { ...item, checked: ticks.get(item.modelId)! } : item));

/** One online list, page by page, as a store sells its products. */
export function useShoppingListDetails(id: string, storeId: string) {
  const ask = useAsk();
  const { warnUnexpected } = useSnackBar();
  const [updateItems] = useUpdateShoppingListItemsMutation({ onError: warnUnexpected });
  const [deleteItems] = useDeleteShoppingListItemsMutation({ onError: warnUnexpected });

  const [entries, setEntries] = useState<ReadEntry[]>();
  const [leaving, setLeaving] = useState<string[]>([]);
  const [reading, setReading] = useState<'first' | 'refresh' | 'more' | null>(id ? 'first' : null);
  const [hasPageFailed, setHasPageFailed] = useState(false);
  /** A removal moves every later entry up: until the pages are read again, the next one would skip an entry. */
  const pages = useRef({ count: 0, records: 0, areShifted: false });
  const unsaved = useRef(new Map<string, boolean>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hasMore = () => pages.current.count * PAGE_SIZE < pages.current.records;
  /** Reads up to this page: it alone, or all from the first in one request. */
  const readPage = async (count: number, isFromStart: boolean) => {
    const paging = isFromStart ? { page: 1, pageSize: count * PAGE_SIZE } : { page: count, pageSize: PAGE_SIZE };
    const { data } = await ask(SHOPPING_LIST_DETAILS_QUERY, { shoppingListItemsId: id, storeId, ...paging });
    if (!data?.shoppingListItems) return;
    const { items, records } = data.shoppingListItems;
    pages.current = { count, records, areShifted: false };
    const fresh = ticked(items, unsaved.current);
    const isNew = (entry: ReadEntry) => !fresh.some(({ modelId }) => modelId === entry.modelId);
    setEntries((held = []) => (isFromStart ? fresh : [...held.filter(isNew), ...fresh]));
    return items;
  };
  const read = async (count: number, isFromStart: boolean) => {
    let items = await readPage(count, isFromStart);
    // A page of products that the store doesn't sell adds no row, so no scrolling would ask for the next.
    while (items && hasMore() && !items.some(({ product }) => product))
      items = await readPage(pages.current.count + 1, false);
    setHasPageFailed(!items && hasMore());
  };
  const readInTurn = (task: () => Promise<unknown>) => void inTurn(id, task).then(() => setReading(null));
  const readFirstPage = () => read(1, true);

  const onRefetch = () => {
    if (!id || reading) return;
    setReading(entries ? 'refresh' : 'first');
    readInTurn(readFirstPage);
  };
  const onGetMore = () => {
    if (reading || !hasMore()) return;
    setReading('more');
    readInTurn(() => read(pages.current.count + 1, pages.current.areShifted));
  };

  // The server replaces the list by what it's sent: so that is the whole list as it stands there, with the ticks.
  const saveTicks = () => {
    clearTimeout(timer.current);
    void inTurn(id, async () => {
      if (!unsaved.current.size) return;
      const { data: lists, error } = await ask(SHOPPING_LISTS_QUERY, {});
      if (error && outcomeOf(error) !== 'ended') warnUnexpected(error);
      // Another shopper, who has logged in here meanwhile, has no such list.
      const list = lists?.shoppingLists.find((each) => each.id === id);
      if (!list) return;

      const ticks = new Map(unsaved.current);
      const items = ticked(list.items, ticks).map(({ modelId, checked }) => ({ modelId, checked }));
      const { data } = await updateItems({ variables: { shoppingListId: id, items } });
      if (!data) return;
      for (const [modelId, checked] of ticks)
        if (unsaved.current.get(modelId) === checked) unsaved.current.delete(modelId);
    });
  };

  const toggleCheckItem = ({ modelId, checked }: Entry) => {
    unsaved.current.set(modelId, !checked);
    setEntries((held) => held && ticked(held, new Map([[modelId, !checked]])));
    clearTimeout(timer.current);
    timer.current = setTimeout(saveTicks, TICKS_WAIT);
  };

  const onDeleteShoppingListItem = ({ modelId }: Entry) => {
    setLeaving((ids) => [...ids, modelId]);
    void inTurn(id, async () => {
      const { data } = await deleteItems({ variables: { shoppingListId: id, modelIds: [modelId] } });
      if (data) {
        setEntries((held) => held?.filter((entry) => entry.modelId !== modelId));
        unsaved.current.delete(modelId);
      }
      setLeaving((ids) => ids.filter((each) => each !== modelId));
      pages.current.areShifted = true;
      // After a failure the server's list shows whether the entry has stayed.
      if (!data || hasMore()) await read(pages.current.count, true);
    });
  };

  const onOpened = useEffectEvent(() => id && readInTurn(readFirstPage));
  const onLeft = useEffectEvent(saveTicks);
  useEffect(() => {
    onOpened();
    return () => onLeft();
  }, []);

  return {
    /** Absent until the first page has come. */
    items: entries?.filter((entry): entry is Entry => entry.product !== null && !leaving.includes(entry.modelId)),
    isLoading: reading === 'first',
    isRefetching: reading === 'refresh',
    isLoadingMore: reading === 'more',
    onRefetch,
    hasPageFailed,
    onGetMore,
    toggleCheckItem,
    onDeleteShoppingListItem,
  };
}
