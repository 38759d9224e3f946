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
const isLastPage = ({ count, records }: { count: number; records: number }) => count * PAGE_SIZE >= records;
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

  const hasMore = () => !isLastPage(pages.current);
  /**
   * Fetches one page or, if `isFromStart`, all pages up to it, as far as there are any. One after another: the back end
   * may refuse larger pages, and any beyond the end.
   */
  const fetchPage = async (count: number, isFromStart: boolean) => {
    const variables = { shoppingListItemsId: id, storeId, pageSize: PAGE_SIZE };
    // By id, because an entry that's deleted meanwhile shifts the pages.
    const entriesById = new Map<string, FetchedEntry>();
    let last = { count: 0, records: 0 };
    for (let page = isFromStart ? 1 : count; page <= count; page++) {
      const { data } = await fetchFresh(SHOPPING_LIST_DETAILS_QUERY, { ...variables, page });
      if (!data?.shoppingListItems) return;
      const { items, records } = data.shoppingListItems;
      for (const entry of items) entriesById.set(entry.modelId, entry);
      last = { count: page, records };
      if (isLastPage(last)) break;
    }
    pages.current = { ...last, areShifted: false };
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
  const sendTicks = async (isRetry = false) => {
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
      if (!isRetry && outcomeOf(saved.error) === 'lost') await sendTicks(true);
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
      // After a failure, the back end's list shows whether the entry is still there.
      if (!data || hasMore()) await fetchPages(pages.current.count, true);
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
