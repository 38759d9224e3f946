/*
 * Runs the floating cart next to a product in a rendered screen, and checks what it shows, which
 * requests go out and where a press leads. The steps build on one another: the cart fills up, is
 * opened, needs a new delivery mode and finally loses its session.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { deliveryModeChangeRequiredReactiveVar } from '@/client/local/persistedVariables';
import { writeTokens } from '@/client/tokens';
import { Product } from '@/components/catalogue/Product/Product';
import { currentRoute, goBack, press, renderInScreen, sent } from '@/testing/app';
import { FloatCart } from './FloatCart';

test('shows the loaded cart without a request of its own, and opens the cart or the delivery selection', async () => {
  await renderInScreen(
    <>
      <Product product={{ id: '5001', price: 27.9, priceWithDiscount: null }} />
      <FloatCart />
    </>,
    { as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } },
  );
  // The one Cart request is awaited first, so that the missing bar below means an empty cart and
  // not one that's still loading.
  await waitFor(() => expect(sent('Cart')).toHaveLength(1));
  expect(screen.queryByTestId('floatCart')).toBeNull();

  await press('Aumentar quantidade');
  await screen.findByRole('button', { name: /^Seu carrinho: R\$ [\d,]+, 1 item$/ });
  await press('Aumentar quantidade');
  await waitFor(() => expect(sent('AddOrUpdateCartItem')).toHaveLength(1));
  // Still one after both additions: the bar follows the cart without querying it again.
  expect(sent('Cart')).toHaveLength(1);
  await press(/, 2 itens$/);
  expect(currentRoute()?.name).toBe('cart');
  await goBack();

  await act(async () => void deliveryModeChangeRequiredReactiveVar(true));
  await press(/, 2 itens$/);
  expect(currentRoute()).toMatchObject({ name: 'delivery_mode', params: { showWarning: true } });
  await goBack();

  // Without tokens the session ends. The wait leaves time for the bar's exit animation.
  await act(async () => writeTokens({ token: null, refreshToken: null }));
  await waitFor(() => expect(screen.queryByTestId('floatCart')).toBeNull());
});
