import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

// Every line of the cart has this hook: the lists, their form and their code are asked for only when one is pressed.
const ProductsToLists = deferredPart(() =>
  import('./ShoppingListsBottomSheet/ProductsToLists').then(({ ProductsToLists }) => ProductsToLists),
);

/** Opens the sheet that puts these products into online lists. The lists that hold `productModelId` open ticked. */
export function useShoppingList(modelIds: string[], { productModelId }: { productModelId?: string | null } = {}) {
  const { showBottomSheet } = useSheetService();
  const { showSnackbar } = useSnackBar();
  const { isLoggedIn } = useConsumer();

  return function showShoppingLists() {
    if (!isLoggedIn) return showSnackbar(translate('errors.not_logged_in'), 'warning');
    showBottomSheet({
      title: 'screen.shopping_lists.title',
      snapPoints: ['70%'],
      content: () => <ProductsToLists modelIds={modelIds} productModelId={productModelId} />,
    });
  };
}
