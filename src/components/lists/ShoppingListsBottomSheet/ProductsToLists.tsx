/*
 * Loads the online lists and picks what the sheet shows: a placeholder, a retry button, the form
 * for a first list, or the choice of lists. The form and the choice both end in `save`, which
 * sends the products with the ids it receives and closes the sheet without waiting for the
 * response.
 */
import { useShoppingListsQuery, useSyncItemToShoppingListsMutation } from '@/api';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { AddShoppingList } from '../AddShoppingList/AddShoppingList';
import { ShoppingListShimmer } from '../ShoppingListsList/parts';
import { ShoppingListsBottomSheet } from './ShoppingListsBottomSheet';

interface ProductsToListsProps {
  modelIds: string[];
  productModelId?: string | null;
}

/** Lets the shopper select the lists to add products to or, without any lists, create the first. */
export function ProductsToLists({ modelIds, productModelId }: ProductsToListsProps) {
  const { showSnackbar, showUnexpectedWarning } = useSnackBar();
  const { handleCloseBottomSheet } = useSheetService();
  const { data, loading, refetch } = useShoppingListsQuery({
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const [sync] = useSyncItemToShoppingListsMutation({
    onError: showUnexpectedWarning,
    onCompleted: () => showSnackbar(translate('screen.shopping_lists.validation.success_to_add'), 'success'),
  });

  const save = (shoppingListIds: string[]) => {
    if (!shoppingListIds.length) return showSnackbar(translate('screen.shopping_lists.select_list'), 'warning');
    void sync({ variables: { modelId: '', modelIds, shoppingListIds } });
    handleCloseBottomSheet();
  };

  const lists = data?.shoppingLists;
  // Cached lists stay visible during a refetch, since `loading` matters only without data. A
  // failed request leads to the retry button rather than the form, so it isn't mistaken for having
  // no lists.
  if (!lists) return loading ? <ShoppingListShimmer /> : <TryAgain compact onPress={refetch} />;
  if (!lists.length) return <AddShoppingList lists={lists} updateProductShoppingLists={save} />;

  // With `productModelId` 'm-1', a list with the items 'm-1' and 'm-2' starts checked; without
  // one, no list does.
  const listsWithProduct = lists.filter(({ items }) => items.some(({ modelId }) => modelId === productModelId));
  return (
    <ShoppingListsBottomSheet
      shoppingLists={lists}
      checkedLists={listsWithProduct.map(({ id }) => id)}
      updateProductShoppingLists={save}
    />
  );
}
