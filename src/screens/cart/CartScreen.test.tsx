import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { LocalAddress } from '@/client/local/LocalState';
import { deliveryModeChangeRequiredReactiveVar, selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { goBack, press, renderScreen, sandbox, sent, settled, told } from '@/testing/app';
import { arriveAt, choose, openCart, pressReady } from '@/testing/checkout';
import { home, type } from '@/testing/places';
import { translate } from '@/translations';
import { ids, peopleState } from '../../../sandbox/data/people';

test('a cart that failed to load is not shown as empty, and can be asked again; without any it is empty', async () => {
  sandbox.do({ action: 'dropEmptyCarts' });
  sandbox.plan({ operation: 'Cart', outcome: 'error', ms: 500 });
  await renderScreen('cart', { as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(screen.queryByText('Não há produtos no carrinho')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Não há produtos no carrinho');
});

test('a line whose product is gone is left out', async () => {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const answer = await fetch(input, init);
    if (!String(init?.body).includes('query Cart(')) return answer;
    const body = await answer.json();
    body.data.cart.cartItems[0].product = null;
    return new Response(JSON.stringify(body), { headers: { 'content-type': 'application/json' } });
  };
  await openCart({ items: { 5010: 1, 5001: 2 } });
  expect(await screen.findAllByTestId('cartItem')).toHaveLength(1);
});

test('an answer without the coupon is a refusal', async () => {
  await openCart();
  await press(/^Cupom de desconto/);
  await type('couponInput', 'VALE5');
  sandbox.plan({ operation: 'ApplyCartCoupon', outcome: 'empty' });
  await press('Aplicar cupom');
  await screen.findByText(/^Cupom inválido para a loja/);
});

test.each(['cut', 'linger'] as const)('a coupon whose answer was lost is found in the cart: "%s"', async (outcome) => {
  await openCart();
  await press(/^Cupom de desconto/);
  await type('couponInput', 'vale5');
  sandbox.plan({ operation: 'ApplyCartCoupon', outcome, ms: 500 });
  await press('Aplicar cupom');
  if (outcome === 'linger') {
    await screen.findByText(translate('errors.unknown_outcome'));
    await new Promise((resolve) => setTimeout(resolve, 500));
    await pressReady('Aplicar cupom');
  }
  await screen.findByText('Valor do Desconto: R$ 5,00');
  await waitFor(() => expect(screen.queryByTestId('couponInput')).toBeNull());
  expect(sent('ApplyCartCoupon')).toHaveLength(1);
});

test('a suspicious shopper cannot go on', async () => {
  await openCart({ as: 'jonas@example.com' });
  await screen.findByText(/^Não é permitido efetuar compras/);
  expect(screen.getByRole('button', { name: 'Avançar' })).toBeDisabled();
});

test('a quantity on its way lands before the checkout opens', async () => {
  await openCart();
  await fireEvent.press(screen.getByRole('button', { name: /^Aumentar/ }));
  await pressReady('Avançar');
  await arriveAt('checkout');
  const operations = sandbox.log().map(({ operation }) => operation);
  expect(operations.filter((name) => /^(AddOrUpdate|SaveCartDeliveryType)/.test(name))).toEqual([
    'AddOrUpdateCartItem',
    'SaveCartDeliveryType',
  ]);
});

test('only an error keeps the delivery type and its region from the checkout: an answer with nothing is none', async () => {
  await openCart({ store: '102', local: { deliveryType: 'DELIVERY', address: home } });
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'error', message: 'Loja fechada' });
  await pressReady('Avançar');
  await told('Loja fechada', 'danger');
  await pressReady('Avançar');
  await choose(/./);
  sandbox.plan({ operation: 'SaveCartRegion', outcome: 'error' });
  await pressReady('Continuar');
  await told(translate('errors.unexpected'), 'danger');
  sandbox.plan({ operation: 'SaveCartRegion', outcome: 'empty' });
  await pressReady('Continuar');
  await arriveAt('checkout');

  await goBack();
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'empty' });
  await pressReady('Avançar');
  await arriveAt('checkout');
});

test.each([
  ['PICK_UP', /RETIRAR EM/, 'Entrega', 'Quando deseja receber?'],
  ['DELIVERY', /ENTREGAR EM/, 'Retirada', 'Quando deseja retirar?'],
] as const)('from %s, what was just chosen counts in the checkout', async (deliveryType, box, choice, question) => {
  await openCart({ local: { deliveryType, address: home } });
  // The cart takes the first type.
  await pressReady('Avançar');
  await arriveAt('checkout');
  await goBack();

  await press(box);
  sandbox.plan({ operation: 'Cart', outcome: 'late', ms: 1000, times: 4 });
  await choose(choice);
  await pressReady('Salvar');
  await arriveAt('cart');
  await pressReady('Avançar');
  await screen.findByText(question);
  await new Promise((resolve) => setTimeout(resolve, 2500));
  await settled();
  expect(screen.getByText(question)).toBeVisible();
});

test('of two choices the later one stays, though the first is saved late', async () => {
  await openCart({ local: { deliveryType: 'PICK_UP', address: home } });
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'delay', ms: 1500 });
  for (const [box, choice] of [
    [/RETIRAR EM/, 'Entrega'],
    [/ENTREGAR EM/, 'Retirada'],
  ] as const) {
    await press(box);
    await choose(choice);
    await pressReady('Salvar');
    await arriveAt('cart');
    await waitFor(() => expect(sent('SaveCartDeliveryType')).not.toEqual([]));
  }
  await new Promise((resolve) => setTimeout(resolve, 1600));
  await settled();
  expect(screen.getByRole('button', { name: /RETIRAR EM/ })).toBeVisible();
});

test('an address typed before the login only has to be saved on the way to the checkout', async () => {
  const address = { ...home, id: '' };
  await openCart({ as: 'bruno@example.com', local: { deliveryType: 'DELIVERY', address } });
  await pressReady('Avançar');
  await told('Selecione um endereço', 'danger');
  await press('Salvar o endereço');
  await arriveAt('cart');
  await pressReady('Avançar');
  await arriveAt('checkout');
});

test('a store that delivers by area has the pin confirmed first', async () => {
  const unpinned = peopleState().people.find(({ id }) => id === ids.heitor)!.addresses[1];
  const address = { ...unpinned, __typename: 'ConsumerAddress' } as LocalAddress;
  await openCart({ as: 'heitor@example.com', store: '103', local: { deliveryType: 'DELIVERY', address } });
  await pressReady('Avançar');
  await press('Confirmar endereço');
  await arriveAt('checkout');
  expect(sent('UpdateConsumerAddress')).toHaveLength(1);
});

test('a store that does not deliver to the address asks for another delivery mode', async () => {
  const deliveryTypes = [{ deliveryType: 'DELIVERY', minPrice: 0, deliversAddress: false }];
  sandbox.do({ action: 'setDeliveryTypes', deliveryTypes });
  await openCart({ local: { deliveryType: 'DELIVERY', address: home } });
  await waitFor(() => expect(deliveryModeChangeRequiredReactiveVar()).toBe(true));
  await press(/^Aumentar/);
  await arriveAt('delivery_mode');
});

describe('a change of store that changes products', () => {
  beforeEach(async () => {
    await openCart();
    sandbox.do({ action: 'changeProduct', id: '5001', patch: { price: 3000 } });
    await act(async () => void selectedStoreIdReactiveVar('102'));
    await screen.findByText(/^Por causa da mudança de loja/);
  });

  test('stays open after a failure, and moves the cart once the server agrees', async () => {
    sandbox.plan({ operation: 'ChangeCartStore', outcome: 'refuse', message: 'Loja fechada' });
    await pressReady('Continuar');
    await told('Loja fechada', 'danger');
    await pressReady('Continuar');
    await screen.findAllByText('R$ 60,00');
    expect(sent('ChangeCartStore')).toEqual([{ storeId: '9102' }, { storeId: '9102' }]);
  });

  test('is asked about again when the shopper closes it after a failure and goes on', async () => {
    sandbox.plan({ operation: 'ChangeCartStore', outcome: 'error' });
    await pressReady('Continuar');
    await press('Fechar');
    await waitFor(() => expect(screen.queryByText(/^Por causa da mudança de loja/)).toBeNull());
    await pressReady('Avançar');
    await screen.findByText(/^Por causa da mudança de loja/);
  });

  test('can be taken back', async () => {
    await press('Cancelar');
    await waitFor(() => expect(selectedStoreIdReactiveVar()).toBe('101'));
    expect(sent('ChangeCartStore')).toEqual([]);
  });
});
