/*
 * Shows a shopper's lists, or a login prompt to a guest. `useShoppingLists` loads them and tells
 * whether they are the club's; that one flag then picks the details route, the mutations and what
 * the form edits, so the screen never mixes the two kinds. Creating and renaming share a form,
 * while deleting and adding to the cart go through `useShoppingListsList`.
 */
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { List } from '@/components/List/List';
import { useListForm } from '@/components/lists/AddShoppingList/useListForm';
import { AddMoreShoppingList, ListLimit, ShoppingListShimmer } from '@/components/lists/ShoppingListsList/parts';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { ListFrame } from '../ListFrame';
import { ShoppingListItem } from './ShoppingListItem';
import { useShoppingLists } from './useShoppingLists';
import { useShoppingListsList } from './useShoppingListsList';

export const ShoppingLists = () =>
  useConsumer().isLoggedIn ? (
    <ListFrame>
      <ShoppingListsList />
    </ListFrame>
  ) : (
    <NotLoggedIn type="screen" bgStatusBar="client.primary.backgroundColor" />
  );

/**
 * Mounted for a logged-in shopper only, so a guest's visit starts none of these queries.
 */
function ShoppingListsList() {
  const { shoppingLists, shoppingListsIsLoading, isRefreshing, onRefresh, isClub: club } = useShoppingLists();
  const { deleteShoppingList, addShoppingListToCart } = useShoppingListsList(club);
  const handleCreateOrUpdateShoppingList = useListForm();
  const { navigate } = useNavigator();
  // No lists and no request under way means that loading has failed. A retry sets the loading flag
  // again, which brings back the placeholder instead of this button.
  if (!shoppingLists && !shoppingListsIsLoading) return <TryAgain onPress={onRefresh} />;

  // Empty while loading as well as for a shopper without lists; the `loading` prop below tells the
  // two apart.
  const lists = shoppingLists ?? [];
  return (
    <List<(typeof lists)[number]>
      px="t5"
      py="t3"
      items={lists}
      keyExtractor={({ id }) => id}
      renderItem={(list, index) => {
        // The `id` makes the form rename this list; the footer calls it without one to create a
        // list.
        const { id, name, items } = list;
        return (
          <ShoppingListItem
            list={list}
            index={index}
            onOpen={() => navigate(club ? 'club_shopping_list_details' : 'shopping_list_details', { id })}
            onAddToCart={club || !items.length ? undefined : () => addShoppingListToCart(id)}
            onRename={() => handleCreateOrUpdateShoppingList({ id, name, lists, club })}
            onDelete={() => deleteShoppingList(id)}
          />
        );
      }}
      loading={!shoppingLists}
      placeholder={<ShoppingListShimmer />}
      header={<ListLimit count={lists.length} />}
      empty={
        <NegativeScreen
          iconProps={{ icon: 'list', size: '8xl' }}
          title="screen.shopping_lists.empty_list.title"
          subtitle="screen.shopping_lists.empty_list.subtitle"
        />
      }
      footer={
        <AddMoreShoppingList count={lists.length} onPress={() => handleCreateOrUpdateShoppingList({ lists, club })} />
      }
      showsVerticalScrollIndicator={false}
      isRefreshing={isRefreshing}
      onRefresh={onRefresh}
    />
  );
}
