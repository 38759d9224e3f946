import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  SHOPPING_LIST_DETAILS_QUERY,
  SHOPPING_LISTS_QUERY,
  useDeleteShoppingListItemsMutation,
  useUpdateShoppingListItemsMutation,
} from '@/api';
import type { ShoppingListDetailsQuery } from '@/api/types.generated';
import { outcomeOf } from '@/client/operations';
import { useFetchFresh } from '@/client/useFetchFresh';
import { useOnForeground } from '@/hooks/useOnForeground';
import { useSnackBar } from '@/hooks/useSnackBar';
import { runInSequence } from '../runInSequence';

type FetchedEntry = NonNullable<ShoppingListDetailsQuery['shoppingListItems']>['items'][number];
export type Entry = FetchedEntry & { product: NonNullable<FetchedEntry['product']> };
type Ticks = ReadonlyMap<string, boolean>;

const PAGE_SIZE = 10;
/** In ms: a burst of ticks is sent as one request. */
const TICKS_DEBOUNCE = 600;

const withTicks = <Item extends { modelId: string; checked: boolean }>(items: readonly Item[], ticks: Ticks) =>
  items.map((item) => (ticks.has(item.modelId) ? { ...item, checked: ticks.get(item.modelId)! } : item));

/** One online list, page by page, with the products as a given store sells them. */
export function useShoppingListDetails(id: string, storeId: string) {
  const fetchFresh = useFetchFresh();
  const { showUnexpectedWarning } = useSnackBar();
  const [updateItems] = useUpdateShoppingListItemsMutation({ onError: () => {} });
  const [deleteItems] = useDeleteShoppingListItemsMutation({ onError: showUnexpectedWarning });

  const [entries, setEntries] = useState<FetchedEntry[]>();
  const [deletingIds, setDeletingIds] = useState<string[]>([]);
  const [fetching, setFetching] = useState<'first' | 'refresh' | 'more' | null>(id ? 'first' : null);
  const [hasPageFailed, setHasPageFailed] = useState(false);
  /** A deletion moves every later entry up: until the pages are refetched, the next page would skip an entry. */
  const pages = useRef({ count: 0, records: 0, areShifted: false });
  const unsaved = useRef(new Map<string, boolean>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hasMore = () => pages.current.count * PAGE_SIZE < pages.current.records;
  const request = async (page: number) => {
    const variables = { shoppingListItemsId: id, storeId, page, pageSize: PAGE_SIZE };
    return (await fetchFresh(SHOPPING_LIST_DETAILS_QUERY, variables)).data?.shoppingListItems;
  };
  /**
   * Fetches one page or, if `isFromStart`, all pages up to it. The first one tells how many there are: the back end may
   * refuse larger pages, and any beyond the end.
   */
  const fetchPage = async (page: number, isFromStart: boolean) => {
    const first = await request(isFromStart ? 1 : page);
    if (!first) return;
    const { records } = first;
    const count = Math.min(page, Math.ceil(records / PAGE_SIZE)) || 1;
    const otherCount = isFromStart ? count - 1 : 0;
    const others = await Promise.all(Array.from({ length: otherCount }, (_, index) => request(index + 2)));
    // A page may also come without its record.
    if (!others.every((other) => other != null)) return;
    pages.current = { count, records, areShifted: false };
    // By id, because an entry that's deleted meanwhile shifts the pages.
    const fetchedEntries = [first, ...others].flatMap(({ items }) => items);
    const entriesById = new Map(fetchedEntries.map((entry) => [entry.modelId, entry]));
    const items = [...entriesById.values()];
    const fetchedItems = withTicks(items, unsaved.current);
    const isNotRefetched = (entry: FetchedEntry) => !fetchedItems.some(({ modelId }) => modelId === entry.modelId);
    setEntries((current = []) => (isFromStart ? fetchedItems : [...current.filter(isNotRefetched), ...fetchedItems]));
    return items;
  };
  const fetchPages = async (count: number, isFromStart: boolean) => {
    let items = await fetchPage(count, isFromStart);
    // A page without any product that the store sells adds no rows, so scrolling would never request the next one.
    while (items && hasMore() && !items.some(({ product }) => product))
      items = await fetchPage(pages.current.count + 1, false);
    setHasPageFailed(!items && hasMore());
  };
  const queueFetch = (task: () => Promise<unknown>) => void runInSequence(id, task).then(() => setFetching(null));
  const fetchFirstPage = () => fetchPages(1, true);

  const onRefetch = () => {
    if (!id || fetching) return;
    setFetching(entries ? 'refresh' : 'first');
    queueFetch(fetchFirstPage);
  };
  const fetchNextPage = async () => {
    if (hasMore()) await fetchPages(pages.current.count + 1, pages.current.areShifted);
  };
  const onGetMore = () => {
    if (fetching || !hasMore()) return;
    setFetching('more');
    const { count } = pages.current;
    // `List` may call this twice before it re-renders.
    queueFetch(async () => pages.current.count === count && fetchNextPage());
  };

  /** Shows what another phone has changed meanwhile. */
  const refresh = async () => {
    const wasComplete = !hasMore();
    await fetchPage(pages.current.count, true);
    // Scrolling only requests the next page if there was one before.
    if (wasComplete) await fetchNextPage();
  };
  useOnForeground(() => void (entries && runInSequence(id, refresh)));

  // The mutation replaces the whole list, so it gets the back end's current one with the new ticks.
  const sendTicks = async (repeats = 2) => {
    if (!unsaved.current.size) return;
    const { data: lists, error } = await fetchFresh(SHOPPING_LISTS_QUERY, {});
    if (error && outcomeOf(error) !== 'ended') showUnexpectedWarning(error);
    // Another shopper, who has logged in here meanwhile, has no such list.
    const list = lists?.shoppingLists.find((each) => each.id === id);
    if (!list) return;

    const ticks = new Map(unsaved.current);
    const items = withTicks(list.items, ticks).map(({ modelId, checked }) => ({ modelId, checked }));
    const saved = await updateItems({ variables: { shoppingListId: id, items } });
    if (!saved.data) {
      if (repeats > 0 && outcomeOf(saved.error) === 'lost') await sendTicks(repeats - 1);
      else if (saved.error) showUnexpectedWarning(saved.error);
      return;
    }
    for (const [modelId, checked] of ticks)
      if (unsaved.current.get(modelId) === checked) unsaved.current.delete(modelId);
  };
  const saveTicks = () => {
    clearTimeout(timer.current);
    void runInSequence(id, sendTicks);
  };

  const toggleCheckItem = ({ modelId, checked }: Entry) => {
    unsaved.current.set(modelId, !checked);
    setEntries((current) => current && withTicks(current, new Map([[modelId, !checked]])));
    clearTimeout(timer.current);
    timer.current = setTimeout(saveTicks, TICKS_DEBOUNCE);
  };

  const onDeleteShoppingListItem = ({ modelId }: Entry) => {
    setDeletingIds((ids) => [...ids, modelId]);
    void runInSequence(id, async () => {
      const { data } = await deleteItems({ variables: { shoppingListId: id, modelIds: [modelId] } });
      if (data) {
        setEntries((current) => current?.filter((entry) => entry.modelId !== modelId));
        unsaved.current.delete(modelId);
      }
      setDeletingIds((ids) => ids.filter((each) => each !== modelId));
      pages.current.areShifted = true;
      // After a failure, the back end's list shows whether the entry is still there. Deletions that are already queued go
      // first, so that the pages are refetched once for all of them.
      if (!data || hasMore())
        void runInSequence(id, async () => pages.current.areShifted && fetchPages(pages.current.count, true));
    });
  };

  const onOpened = useEffectEvent(() => id && queueFetch(fetchFirstPage));
  const onLeft = useEffectEvent(saveTicks);
  useEffect(() => {
    onOpened();
    return () => onLeft();
  }, []);

  return {
    /** Undefined until the first page has loaded. */
    items: entries?.filter((entry): entry is Entry => entry.product !== null && !deletingIds.includes(entry.modelId)),
    isLoading: fetching === 'first',
    isRefetching: fetching === 'refresh',
    isLoadingMore: fetching === 'more',
    onRefetch,
    hasPageFailed,
    onGetMore,
    toggleCheckItem,
    onDeleteShoppingListItem,
  };
}
