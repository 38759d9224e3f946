import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

// Every line of the cart uses this hook, so the lists, their form and their code are only loaded on press.
const ProductsToLists = lazyComponent(() =>
  import('./ShoppingListsBottomSheet/ProductsToLists').then(({ ProductsToLists }) => ProductsToLists),
);

/**
 * Returns a function that opens the sheet for adding these products to online lists. Lists that contain
 * `productModelId` are checked at first.
 */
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
