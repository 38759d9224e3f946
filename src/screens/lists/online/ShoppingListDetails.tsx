/*
 * Shows the entries of one online list for the selected store. The outer component reads the list
 * id from the route and the store from the selection, and the inner one gets the entries and their
 * actions from `useShoppingListDetails`. The list's name comes from the query of all lists
 * instead, so it can show before the entries do.
 */
import { useShoppingListsQuery } from '@/api';
import { List } from '@/components/List/List';
import { ShoppingListShimmer } from '@/components/lists/ShoppingListsList/parts';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { ListFrame, ListName } from '../ListFrame';
import { ShoppingListDetailsItem } from './ShoppingListDetailsItem';
import { useShoppingListDetails } from './useShoppingListDetails';

export function ShoppingListDetails() {
  // Without an id the screen gets an empty string, for which no retry is offered below.
  const { id = '' } = useNavigator<'shopping_list_details'>().params;
  const storeId = useSelectedStore()[0]?.ecommerceId ?? '';
  // The key changes with the list or the store, which remounts the entries, so no state of the
  // previous combination is carried over.
  return (
    <ListFrame>
      <Entries key={`${id} ${storeId}`} id={id} storeId={storeId} />
    </ListFrame>
  );
}

function Entries({ id, storeId }: { id: string; storeId: string }) {
  // Skipped for guests; otherwise lists already in the cache are used without a new request.
  const lists = useShoppingListsQuery({ skip: !useConsumer().isLoggedIn, fetchPolicy: 'cache-first' }).data
    ?.shoppingLists;
  // Empty until the lists are there, or if none has this id.
  const name = lists?.find((list) => list.id === id)?.name ?? '';
  const { items, toggleCheckItem, onDeleteShoppingListItem, ...list } = useShoppingListDetails(id, storeId);
  return (
    <List
      px="t5"
      items={items}
      keyExtractor={({ modelId }) => modelId}
      renderItem={(item, index) => (
        <ShoppingListDetailsItem
          item={item}
          index={index}
          onToggle={toggleCheckItem}
          onDelete={onDeleteShoppingListItem}
        />
      )}
      header={<ListName name={name} />}
      loading={list.isLoading}
      placeholder={
        <>
          <ListName name={name} />
          <ShoppingListShimmer />
        </>
      }
      failure={id && !items ? <TryAgain onPress={list.onRefetch} /> : undefined}
      empty={
        <NegativeScreen
          iconProps={{ icon: 'list', size: '8xl' }}
          title="screen.shopping_lists.empty_list_item.title"
          subtitle="screen.shopping_lists.empty_list_item.subtitle"
        />
      }
      onGetMore={list.onGetMore}
      loadingMore={list.isLoadingMore}
      hasPageFailed={list.hasPageFailed}
      onRefresh={list.onRefetch}
      isRefreshing={list.isRefetching}
    />
  );
}
