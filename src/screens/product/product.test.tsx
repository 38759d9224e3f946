/*
 * Tests the product's and the combo's screens in the running app against a sandbox back end. Each
 * test renders a route, presses what a shopper would press, and checks the texts on the screen,
 * the requests sent or the messages shown. Failures are planned in the sandbox before the press or
 * the render that triggers the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CartDeliveryType } from '@/api';
import { writeTokens } from '@/client/tokens';
import {
  currentRoute,
  expectMessage,
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  waitForIdle,
} from '@/testing/app';
import { choose } from '@/testing/checkout';
import { pressTwice } from '@/testing/interactions';
import { fetchLogin } from '@/testing/logIn';
import { holdResponse } from '@/testing/sandbox';
import { translate } from '@/translations';
import { productIds } from '../../../sandbox/data/products';

/**
 * A logged-in shopper who picks up the order, unless a test overrides it.
 */
const ana = { as: 'ana@example.com', local: { deliveryType: CartDeliveryType.PICK_UP } };
/**
 * Waits, because prices and subtotals change only after a response or a render.
 */
const expectText = (testID: string, text: string | RegExp) =>
  waitFor(() => expect(screen.getByTestId(testID)).toHaveTextContent(text));

test('the variant sets the price on the page and in the cart, where it can be changed; another product resets it', async () => {
  await renderScreen('product_details', { ...ana, params: { id: productIds.variants } });
  await press('Metade');
  await expectText('productPrices', /^R\$ 25,00/);

  await goTo('product_details', { id: productIds.plain });
  await expectText('productPrices', /^R\$ 27,90/);
  // Back on the first product, the default price is expected again, not that of the variant chosen
  // earlier.
  await goTo('product_details', { id: productIds.variants });
  await expectText('productPrices', /^R\$ 49,99/);

  await press(/^\+3/);
  await press('Média');
  // Three units at R$ 39,99.
  await expectText('productSubtotal', 'R$ 119,97');

  // The page still knows the variant that was chosen on it.
  await goTo('cart');
  await press(/: Média$/);
  await choose(/Inteira$/);
  await goBack();
  await expectText('productPrices', /^R\$ 49,99/);
  // Three more on top of the three in the cart, hence the quantity of 6 below. The variant sent
  // must be the one chosen in the cart.
  await press(/^\+3/);
  await waitFor(() =>
    expect(sent('AddOrUpdateCartItem').at(-1)).toEqual({
      data: { productId: productIds.variants, quantity: 6, storeId: '9101', variantId: '5010-1' },
    }),
  );
});

test('beyond the club’s maximum the price is blended, and the tooltip says how many units got the discount', async () => {
  await renderScreen('product_details', { ...ana, params: { id: productIds.clubBetween } });
  // Ten units, of which five get the discount: R$ 100,00 less R$ 10,00.
  await press(/^\+10/);
  await expectText('productSubtotal', 'R$ 90,00');
  expect(screen.getByText(/mínimo de 3 e máximo de 5 unidades/)).toBeOnTheScreen();
  await press('Mais informações');
  expect(await screen.findByText('Desconto de R$ 10,00 aplicado a 5 unidades.')).toBeOnTheScreen();
});

test('a product that failed to load is not shown for R$ 0,00, and can be retried', async () => {
  // Planned before rendering, since the screen sends its query on mount.
  sandbox.plan({ operation: 'ProductDetails', outcome: 'error' });
  await renderScreen('product_details', { ...ana, params: { id: productIds.outOfStock } });
  await screen.findByTestId('tryAgain');
  expect(screen.queryByText('R$ 0,00')).toBeNull();

  await fireEvent.press(screen.getByTestId('tryAgain'));
  await press('Adicionar ao carrinho');
  await expectMessage(translate('errors.product_out_of_stock'), 'danger');
});

test('a combo is added only if the back end says so; after a lost response, the cart shows a late addition', async () => {
  await renderScreen('combo', { ...ana, params: { id: 'combo-3' } });
  sandbox.plan({ operation: 'AddComboToCart', outcome: 'refuse', message: 'Acabou o vinho' });
  // Holds the response back, so that the busy button can be seen before the outcome is known.
  const response = holdResponse('AddComboToCart');
  await pressTwice('Adicionar ao carrinho');
  await response.arrival;
  expect(screen.getByRole('button', { name: 'Adicionar ao carrinho' })).toBeBusy();
  response.release();
  await expectMessage('Acabou o vinho', 'danger');

  // After a 502 nobody knows whether the combo was added, so a warning is expected instead of an
  // error.
  sandbox.plan({ operation: 'AddComboToCart', outcome: 'status', status: 502 });
  await press('Adicionar ao carrinho');
  await expectMessage(translate('errors.unconfirmed_addition'), 'warning');
  await waitForIdle();
  // Two requests for three presses: the second of the double press must not send one.
  expect(sent('AddComboToCart')).toEqual(Array(2).fill({ addComboToCartId: 'combo-3', storeId: '9101' }));
  expect(messages()).not.toContainEqual({ message: translate('screen.combo.added_to_cart'), kind: 'success' });
  // Changes the cart behind the app's back. The new count must then appear without another press.
  sandbox.do({ action: 'fillCart', username: ana.as, items: { [productIds.plain]: 7 } });
  await screen.findByRole('button', { name: /, 7 itens$/ });
});

test.each([
  ['a logout', () => writeTokens({ token: null, refreshToken: null })],
  ['an expired session', () => writeTokens({ token: null, refreshToken: null }, 'expiry')],
])('after %s, a change that was queued behind a combo is dropped without a message', async (_, end) => {
  await renderScreen('combo', { ...ana, params: { id: 'combo-3' } });
  await waitForIdle();
  // Keeps the combo's request pending, so that the change of quantity has to queue behind it.
  sandbox.plan({ operation: 'AddComboToCart', outcome: 'delay', ms: 1000 });
  await press('Adicionar ao carrinho');
  await waitFor(() => expect(sent('AddComboToCart')).toHaveLength(1));
  await fireEvent.press((await screen.findAllByTestId('Aumentar quantidade'))[0]!);
  // Fetched beforehand, so that nothing is awaited between the end of one session and the start of
  // the next.
  const [token, refreshToken] = await fetchLogin('heitor@example.com');
  // React sees no change: a shopper is logged in before and after.
  await act(async () => {
    end();
    writeTokens({ token, refreshToken });
  });
  // Longer than the delay of 1000 ms, so a change still in the queue would have been sent by now.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(sent('AddOrUpdateCartItem')).toEqual([]);
  expect(messages()).toEqual([]);
  // The dropped change must not linger on the screen as a quantity either.
  expect(screen.queryByTestId('Diminuir quantidade')).toBeNull();

  // Dropping the old change must not block the new shopper's own.
  await fireEvent.press(screen.getAllByTestId('Aumentar quantidade')[0]!);
  await screen.findByRole('button', { name: /, 2 itens$/ });
});

test.each(['product_details', 'combo'] as const)(
  'from "%s", a shopper without a store is sent to the store selection',
  async (route) => {
    await renderScreen(route, {
      ...ana,
      store: null,
      params: { id: { product_details: '5001', combo: 'combo-1' }[route] },
    });
    await press('Adicionar ao carrinho');
    await waitFor(() => expect(currentRoute()?.name).toBe('delivery_mode'));
    // No quantity may show, as nothing was added.
    expect(screen.queryByTestId('Quantidade no carrinho')).toBeNull();
  },
);

// Rendered without a login, unlike the other tests.
test('a combo that failed to load can be retried, an unknown one is not found, and adding needs a login', async () => {
  sandbox.plan({ operation: 'Combo', outcome: 'error' });
  await renderScreen('combo', { params: { id: 'combo-9' } });
  // The planned error hits the first attempt. The retry gets an answer, but without a combo, so
  // the screen moves from the retry button to "not found".
  await fireEvent.press(await screen.findByTestId('tryAgain'));
  await screen.findByText('Combo não encontrado');

  await goTo('combo', { id: 'combo-1' });
  await press('Adicionar ao carrinho');
  await screen.findByRole('heading', { name: 'Login necessário' });
  await press('Confirmar');
  expect(currentRoute()?.name).toBe('auth');
  // The login is asked for before anything is sent.
  expect(sent('AddComboToCart')).toEqual([]);
});
