/*
 * Tests the cart screen in the rendered app against a sandbox: loading, announced product changes,
 * coupons, delivery, and the way to the checkout. Failures are planned per operation before the
 * press that triggers it, and `changeResponses` or `holdResponse` alter or hold back answers. Many
 * tests press on after a failure, to show that the shopper can recover from it. Where a late
 * response could undo something, the test waits until it must have arrived and then checks again.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { LocalAddress } from '@/client/local/LocalState';
import { deliveryModeChangeRequiredReactiveVar, selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { expectMessage, goBack, press, renderScreen, sandbox, sent, waitForIdle } from '@/testing/app';
import { choose, pressReady, renderCart, waitForRoute } from '@/testing/checkout';
import { type } from '@/testing/interactions';
import { homeAddress, workAddress } from '@/testing/places';
import { changeResponses, holdResponse } from '@/testing/sandbox';
import { translate } from '@/translations';
import { ids, peopleState } from '../../../sandbox/data/people';

test('a cart that failed to load is not shown as empty until a refetch finds that there is none', async () => {
  // Makes the refetch find no cart at all, so the empty text at the end comes from a successful
  // answer.
  sandbox.do({ action: 'dropEmptyCarts' });
  sandbox.plan({ operation: 'Cart', outcome: 'error', ms: 500 });
  await renderScreen('cart', { as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(screen.queryByText('Não há produtos no carrinho')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Não há produtos no carrinho');
});

/** From now on, a cart without changes has null in place of an empty list. */
const returnNullWithoutChanges = () =>
  changeResponses('Cart', ({ data: { cart } }) => {
    // Responses that do have changes stay as they are, so the first announcement still arrives.
    if (!cart.changedCartItems.length) cart.changedCartItems = null;
  });

/** From now on, the cart goes on announcing its changes after they have been confirmed. */
function repeatChanges() {
  // Kept outside the handler, so that it lasts from one response to the next. Each repeat is also
  // reversed: [A, B] comes back as [B, A]. Recognising confirmed changes must not depend on their
  // order.
  let announced: object[] = [];
  changeResponses('Cart', ({ data: { cart } }) => {
    if (cart.changedCartItems.length) announced = cart.changedCartItems;
    else cart.changedCartItems = announced = announced.toReversed();
  });
}

test.each([
  ['has null', returnNullWithoutChanges],
  ['repeats them', repeatChanges],
])('each change of a product is listed, and confirmed once, even if the next cart %s', async (_, changeCarts) => {
  // Has to happen before the first cart is fetched, or `repeatChanges` would miss the changes it
  // should repeat.
  changeCarts();
  // Product 5001 has 3 in the cart, but a stock of 2 and a new price, so it belongs to two groups.
  // Product 5010 has no stock left. That makes three groups: Arroz, Arroz, Torta.
  sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: { 5001: 3, 5010: 1 } });
  sandbox.do({ action: 'changeProduct', id: '5001', patch: { price: 3000, stock: 2 } });
  sandbox.do({ action: 'changeProduct', id: '5010', patch: { stock: 0 } });
  await renderScreen('cart', { as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  for (const group of [/^Variação de preço/, /^Variação de quantidade/, /^Sem estoque/]) await press(group);
  const groups = screen.getAllByTestId(translate('accessibility.component.accordion.body_container'));
  [/^Arroz/, /^Arroz/, /^Torta/].forEach((name, index) => expect(groups[index]).toHaveTextContent(name));
  await pressReady('Continuar');
  // If the confirmed changes were announced anew, they would stand in the way of the checkout
  // here.
  await pressReady('Avançar');
  await waitForRoute('checkout');
});

test('a product that sells out twice is announced twice, even if the cart failed to load in between', async () => {
  const soldOut = { name: /^Sem estoque/ };
  // Fills the cart before the stock drops to 0, so each call makes the product sell out anew.
  const sellOut = () => {
    sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: { 5001: 3, 5010: 1 } });
    sandbox.do({ action: 'changeProduct', id: '5010', patch: { stock: 0 } });
  };
  sellOut();
  await renderScreen('cart', { as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  await screen.findByRole('button', soldOut);
  // Hits the fetch that follows the confirmation, so no cart without the change is seen between
  // the two announcements.
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await pressReady('Continuar');
  await expectMessage(translate('screen.cart.error_get_cart'));
  // The first announcement must be gone, or the last line would find it instead of the second one.
  await waitFor(() => expect(screen.queryByRole('button', soldOut)).toBeNull());
  sellOut();
  await pressReady('Avançar');
  await screen.findByRole('button', soldOut);
});

test('a response without the coupon counts as a refusal', async () => {
  await renderCart();
  await press(/^Cupom de desconto/);
  await type('couponInput', 'VALE5');
  // The request succeeds but its data is missing, which must not pass for an applied coupon.
  sandbox.plan({ operation: 'ApplyCartCoupon', outcome: 'empty' });
  await press('Aplicar cupom');
  await screen.findByText(/^Cupom inválido para a loja/);
});

test.each(['cut', 'linger'] as const)('a coupon with a lost response is found in the cart: "%s"', async (outcome) => {
  await renderCart();
  await press(/^Cupom de desconto/);
  // Codes are often pasted with a space.
  await type('couponInput', ' vale5 ');
  // With "cut" the coupon is in the cart although the response is lost, so fetching the cart
  // settles it. With "linger" it gets there 500 ms later, so the first look finds nothing and the
  // outcome stays unknown until the second press.
  sandbox.plan({ operation: 'ApplyCartCoupon', outcome, ms: 500 });
  await press('Aplicar cupom');
  if (outcome === 'linger') {
    await screen.findByText(translate('errors.unknown_outcome'));
    await new Promise((resolve) => setTimeout(resolve, 500));
    await pressReady('Aplicar cupom');
  }
  await screen.findByText('Valor do Desconto: R$ 5,00');
  await waitFor(() => expect(screen.queryByTestId('couponInput')).toBeNull());
  // One request even after two presses, and without the spaces around the code.
  expect(sent('ApplyCartCoupon')).toMatchObject([{ coupon: 'vale5' }]);
});

test('a suspicious shopper cannot check out', async () => {
  await renderCart({ as: 'jonas@example.com' });
  await screen.findByText(/^Não é permitido efetuar compras/);
  expect(screen.getByRole('button', { name: 'Avançar' })).toBeDisabled();
});

test('the checkout only opens once the pending quantity is saved', async () => {
  await renderCart();
  sandbox.plan({ operation: 'AddOrUpdateCartItem', outcome: 'error' });
  // Holds the response back, so that the shopper continues while the quantity is still unsaved.
  // Once released, it turns out to be an error, and the checkout must stay closed.
  const response = holdResponse('AddOrUpdateCartItem');
  await press(/^Aumentar/);
  await pressReady('Avançar');
  response.release();
  await expectMessage(translate('screen.cart.error_add_item'), 'danger');
  await press(/^Aumentar/);
  await pressReady('Avançar');
  await waitForRoute('checkout');
  const operations = sandbox.log().map(({ operation }) => operation);
  // The delivery type is saved after the second, successful quantity. Had the failed one let the
  // shopper through, it would appear between the two.
  expect(operations.filter((name) => /^(AddOrUpdate|SaveCartDeliveryType)/.test(name))).toEqual([
    'AddOrUpdateCartItem',
    'AddOrUpdateCartItem',
    'SaveCartDeliveryType',
  ]);
});

test('the choice for a missing item only changes if the other one is tapped', async () => {
  await renderCart();
  for (const choice of [/^Remover da compra/, /^Substituir/, /^Substituir/]) {
    await press(/^Na falta do item/);
    await choose(choice);
  }
  await waitForIdle();
  // Three taps, one request: "Remover" is already the choice, the first "Substituir" changes it,
  // and the second changes nothing. As the request toggles, sending it again would undo the
  // choice.
  expect(sent('ToggleAcceptSimilarProduct')).toHaveLength(1);
});

test('only an error in saving delivery type or region stops the checkout, not a response that lacks something', async () => {
  await renderCart({ store: '102', local: { deliveryType: 'DELIVERY', address: workAddress } });
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'error', message: 'Loja fechada' });
  await pressReady('Avançar');
  await expectMessage('Loja fechada', 'danger');
  // The response keeps just these fields, which is enough to offer the regions.
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'bare', keep: ['availableRegions', 'name'] });
  await pressReady('Avançar');
  // Any region will do; the first one offered has the ID checked below.
  await choose(/./);
  sandbox.plan({ operation: 'SaveCartRegion', outcome: 'error' });
  await pressReady('Continuar');
  await expectMessage(translate('errors.unexpected'), 'danger');
  sandbox.plan({ operation: 'SaveCartRegion', outcome: 'empty' });
  await pressReady('Continuar');
  await waitForRoute('checkout');

  await goBack();
  // Without regions in the response there is nothing to choose, so the checkout opens directly.
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'empty' });
  await pressReady('Avançar');
  await waitForRoute('checkout');
  const delivery = { storeId: '9102', addressId: workAddress.id };
  // Three attempts for the delivery type (error, bare, empty) and two for the region (error,
  // empty), each with the same variables.
  expect(sent('SaveCartDeliveryType')).toEqual(Array(3).fill({ ...delivery, deliveryType: 'DELIVERY' }));
  expect(sent('SaveCartRegion')).toEqual(Array(2).fill({ ...delivery, regionId: 'near' }));
});

test.each([
  ['PICK_UP', /RETIRAR EM/, 'Entrega', 'Quando deseja receber?'],
  ['DELIVERY', /ENTREGAR EM/, 'Retirada', 'Quando deseja retirar?'],
] as const)('from %s, the new delivery type counts in the checkout', async (deliveryType, box, choice, question) => {
  await renderCart({ local: { deliveryType, address: homeAddress } });
  // Saves the current delivery type in the cart.
  await pressReady('Avançar');
  await waitForRoute('checkout');
  await goBack();

  await press(box);
  // Cart responses now come late, so they can still arrive when the checkout is already open.
  sandbox.plan({ operation: 'Cart', outcome: 'late', ms: 1000, times: 4 });
  await choose(choice);
  await pressReady('Salvar');
  await waitForRoute('cart');
  await pressReady('Avançar');
  await screen.findByText(question);
  // Gives the late responses time to arrive. None of them may bring back the previous delivery
  // type, which would change the question.
  await new Promise((resolve) => setTimeout(resolve, 2500));
  await waitForIdle();
  expect(screen.getByText(question)).toBeVisible();
});

test('of two choices the later one stays, even if the first is saved late', async () => {
  await renderCart({ local: { deliveryType: 'PICK_UP', address: homeAddress } });
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'delay', ms: 1500 });
  for (const [box, choice] of [
    [/RETIRAR EM/, 'Entrega'],
    [/ENTREGAR EM/, 'Retirada'],
  ] as const) {
    await press(box);
    await choose(choice);
    await pressReady('Salvar');
    await waitForRoute('cart');
    // Makes sure that the slow first save is under way before the second choice is made. In the
    // second round this holds at once.
    await waitFor(() => expect(sent('SaveCartDeliveryType')).not.toEqual([]));
  }
  // Slightly longer than the delay of 1500 ms, so the first save has been answered by the time of
  // the check.
  await new Promise((resolve) => setTimeout(resolve, 1600));
  await waitForIdle();
  expect(screen.getByRole('button', { name: /RETIRAR EM/ })).toBeVisible();
});

test('an address typed before the login only needs saving before the checkout', async () => {
  // An empty ID marks an address that isn't saved in the shopper's account yet.
  const address = { ...homeAddress, id: '' };
  await renderCart({ as: 'bruno@example.com', local: { deliveryType: 'DELIVERY', address } });
  await pressReady('Avançar');
  await expectMessage('Selecione um endereço', 'danger');
  await press('Salvar o endereço');
  await waitForRoute('cart');
  await pressReady('Avançar');
  await waitForRoute('checkout');
});

test('a store that needs the address’s coordinates asks to confirm the pin first', async () => {
  // This person's second address is the one without a confirmed pin. Confirming it saves the
  // address once.
  const unpinned = peopleState().people.find(({ id }) => id === ids.heitor)!.addresses[1];
  const address = { ...unpinned, __typename: 'ConsumerAddress' } as LocalAddress;
  await renderCart({ as: 'heitor@example.com', store: '103', local: { deliveryType: 'DELIVERY', address } });
  await pressReady('Avançar');
  await press('Confirmar endereço');
  await waitForRoute('checkout');
  expect(sent('UpdateConsumerAddress')).toHaveLength(1);
});

test.each([
  ['does not deliver to the address asks for another delivery mode', false, 'delivery_mode'],
  ['does not say whether it delivers to the address still sells', null, 'cart'],
])('a store that %s', async (_, deliversAddress, route) => {
  const isChangeRequired = route === 'delivery_mode';
  // Starts with the opposite of the expected value, so that the wait below can't succeed before
  // the screen has evaluated the delivery types.
  deliveryModeChangeRequiredReactiveVar(!isChangeRequired);
  const deliveryTypes = [{ deliveryType: 'DELIVERY', minPrice: 0, deliversAddress }];
  sandbox.do({ action: 'setDeliveryTypes', deliveryTypes });
  await renderCart({ local: { deliveryType: 'DELIVERY', address: homeAddress } });
  await waitFor(() => expect(deliveryModeChangeRequiredReactiveVar()).toBe(isChangeRequired));
  // Changing a quantity is what sends the shopper to the choice of delivery mode if one is
  // required; otherwise the cart stays open.
  await press(/^Aumentar/);
  await waitForRoute(route);
});

describe('the confirmation of a change of store that changes products', () => {
  beforeEach(async () => {
    await renderCart();
    // The price has to change before the store does, so that the move has a change to confirm.
    sandbox.do({ action: 'changeProduct', id: '5001', patch: { price: 3000 } });
    await act(async () => void selectedStoreIdReactiveVar('102'));
    await screen.findByText(/^Por causa da mudança de loja/);
  });

  test('stays open after a failure, and moves the cart once the back end accepts it', async () => {
    sandbox.plan({ operation: 'ChangeCartStore', outcome: 'refuse', message: 'Loja fechada' });
    await pressReady('Continuar');
    await expectMessage('Loja fechada', 'danger');
    await pressReady('Continuar');
    // At the new price of 3000, which is R$ 30,00, the two units come to R$ 60,00.
    await screen.findAllByText('R$ 60,00');
    expect(sent('ChangeCartStore')).toEqual([{ storeId: '9102' }, { storeId: '9102' }]);
  });

  test('is not a dead end if the cart cannot be fetched after it', async () => {
    sandbox.plan({ operation: 'Cart', outcome: 'error' });
    await pressReady('Continuar');
    await expectMessage(translate('screen.cart.error_get_cart'), 'danger');
    // The store has already changed, so the first press fetches the cart again and the second one
    // goes on to the checkout.
    await pressReady('Avançar');
    await screen.findAllByText('R$ 60,00');
    await pressReady('Avançar');
    await waitForRoute('checkout');
  });

  test('shows again when the shopper closes it after a failure and continues', async () => {
    sandbox.plan({ operation: 'ChangeCartStore', outcome: 'error' });
    await pressReady('Continuar');
    await press('Fechar');
    await waitFor(() => expect(screen.queryByText(/^Por causa da mudança de loja/)).toBeNull());
    // The cart hasn't moved to the new store, so continuing has to ask again.
    await pressReady('Avançar');
    await screen.findByText(/^Por causa da mudança de loja/);
  });

  test('can be cancelled, and does not come back', async () => {
    returnNullWithoutChanges();
    // The old store still sells at the old price.
    sandbox.do({ action: 'changeProduct', id: '5001', patch: { price: 2790 } });
    await press('Cancelar');
    await waitFor(() => expect(screen.queryByTestId('continue')).toBeNull());
    // The cart is fetched for the previous store again. Waiting for that and checking once more
    // shows that its response doesn't reopen the confirmation.
    await waitFor(() => expect(sent('Cart').at(-1)).toEqual({ storeId: '9101' }));
    await waitForIdle();
    expect(screen.queryByTestId('continue')).toBeNull();
    expect(sent('ChangeCartStore')).toEqual([]);
  });
});
