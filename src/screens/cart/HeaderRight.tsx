/*
 * Offers two actions on the whole cart: adding its products to a shopping list and emptying it.
 * The outer component reads the cart and reduces it to a JSON string of model ids, which the inner
 * one parses to build the menu.
 */
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { Container } from '@/components/Container/Container';
import { DropdownButton } from '@/components/DropdownButton/DropdownButton';
import { useShoppingList } from '@/components/lists/useShoppingList';
import { useNavigator } from '@/hooks/useNavigator';
import { useCart, useCartActions } from '@/state/cart/CartContext';
import { translate } from '@/translations';

/** The menu of actions for the whole cart. */
export function HeaderRight() {
  // Passed as a string, which stays equal when a quantity changes, so that the menu doesn't re-render.
  const modelIdsJson = JSON.stringify(useCart().cartData?.cartItems?.map(({ product }) => product.modelId ?? '') ?? []);
  return <Menu modelIdsJson={modelIdsJson} />;
}

function Menu({ modelIdsJson }: { modelIdsJson: string }) {
  const { emptyCart } = useCartActions();
  const { navigateHome } = useNavigator();
  const { showBottomSheetAction } = useSheetService();
  // Two lines, one with id 'a' and one without an id, arrive as '["a",""]', so the list keeps one
  // entry per cart line.
  const modelIds: string[] = JSON.parse(modelIdsJson);
  const showShoppingLists = useShoppingList(modelIds);
  // An empty or unloaded cart gives '[]' and hides the menu. This return must stay below the
  // hooks, which have to run on every render.
  if (!modelIds.length) return null;

  const confirmEmptying = () =>
    showBottomSheetAction({
      title: 'screen.cart.empty_cart_confirm_description',
      buttonTitle: 'component.button.clear',
      backgroundButton: 'secondary',
      // Runs from the sheet's button, so dismissing the sheet leaves the cart as it is.
      action: async () => {
        emptyCart();
        navigateHome();
      },
    });

  return (
    <Container mr="t3">
      <DropdownButton
        isHeader
        accessibilityLabel={translate('screen.cart.options')}
        colorInactive="client.primary.color"
        colorActive="gray.600"
        bgActive="transparent"
        menuOptions={[
          { label: 'screen.cart.add_all_to_shop_list', onClick: () => showShoppingLists() },
          { label: 'screen.cart.empty_cart', onClick: confirmEmptying },
        ]}
      />
    </Container>
  );
}
