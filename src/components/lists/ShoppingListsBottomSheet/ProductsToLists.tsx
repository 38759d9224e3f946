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

/** The way of products into lists: the choice among the shopper's lists, or the form for the first. */
export function ProductsToLists({ modelIds, productModelId }: ProductsToListsProps) {
  const { showSnackbar, warnUnexpected } = useSnackBar();
  const { handleCloseBottomSheet } = useSheetService();
  const { data, loading, refetch } = useShoppingListsQuery({
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const [sync] = useSyncItemToShoppingListsMutation({
    onError: warnUnexpected,
    onCompleted: () => showSnackbar(translate('screen.shopping_lists.validation.success_to_add'), 'success'),
  });

  const save = (shoppingListIds: string[]) => {
    if (!shoppingListIds.length) return showSnackbar(translate('screen.shopping_lists.select_list'), 'warning');
    void sync({ variables: { modelId: '', modelIds, shoppingListIds } });
    handleCloseBottomSheet();
  };

  const lists = data?.shoppingLists;
  if (!lists) return loading ? <ShoppingListShimmer /> : <TryAgain compact onPress={refetch} />;
  if (!lists.length) return <AddShoppingList lists={lists} updateProductShoppingLists={save} />;

  const holding = lists.filter(({ items }) => items.some(({ modelId }) => modelId === productModelId));
  return (
    <ShoppingListsBottomSheet
      shoppingLists={lists}
      checkedLists={holding.map(({ id }) => id)}
      updateProductShoppingLists={save}
    />
  );
}
