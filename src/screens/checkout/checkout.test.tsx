import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { overlay } from '@/components/Animation/overlay';
import {
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  settled,
  shownRoute,
  stackedRoutes,
  told,
} from '@/testing/app';
import { arriveAt, choose, openCart, pressReady } from '@/testing/checkout';
import { endSession, logInHere } from '@/testing/loginForm';
import { home, type, work } from '@/testing/places';
import { signIn } from '../../../sandbox/ask';
import { readCardRecords } from './cardRecords';

const uncertain = 'Não conseguimos confirmar se o pedido foi feito. Confira em seus pedidos antes de comprar de novo.';
const noCard = { cardResponse: null, tokenizedCard: null };

async function reachPayment() {
  await openCart();
  await pressReady('Avançar');
  await choose(/08:00 ~ 12:00$/);
  await pressReady('Avançar');
  await arriveAt('checkout_payment_method');
}

async function reachSummary() {
  await reachPayment();
  await press('Pix');
  await arriveAt('checkout_summary');
}

async function writeRemark(action: string, text: string) {
  await press(action);
  await type('remarkInput', text);
  await press('Salvar');
  await screen.findByRole('button', { name: text ? 'Editar observação' : 'Adicionar observação' });
}

test.each([
  ['ORDER_RETURN_TO_CART', ['cart']],
  ['ORDER_RETURN_TO_SCHEDULE_DELIVERY', ['cart', 'checkout']],
  ['ORDER_RETURN_TO_PAYMENT', ['cart', 'checkout', 'checkout_payment_method']],
])('%s opens its step afresh, with nothing above it', async (code, steps) => {
  await reachSummary();
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'error', code });
  await pressReady('Finalizar compra');
  await told('Erro ao finalizar a compra', 'danger');
  await waitFor(() => expect(stackedRoutes()).toEqual(['more', ...steps]));
});

test('a remark that was emptied after a refusal is not ordered', async () => {
  await reachSummary();
  const { key } = shownRoute()!;
  await writeRemark('Adicionar observação', 'ORDER_RETURN_TO_RESUME');
  await pressReady('Finalizar compra');
  await waitFor(() => expect(shownRoute()!.key).not.toBe(key));

  await writeRemark('Editar observação', '');
  await pressReady('Finalizar compra');
  await arriveAt('pix');
  expect(sent('SaveCartRemarks').map(({ remarks }) => remarks)).toEqual(['ORDER_RETURN_TO_RESUME', '']);
  expect(stackedRoutes()).toEqual(['more', 'pix']);
});

test('an order takes what the summary shows, and not what another phone has put into the cart since', async () => {
  await reachSummary();
  const { ask } = await signIn(sandbox, 'ana@example.com');
  const put = (productId: string, quantity: number) =>
    ask(
      `mutation { addOrUpdateCartItem(data: { productId: "${productId}", quantity: ${quantity}, storeId: "9101" }) { __typename } }`,
    );
  const isRefused = async () => {
    await pressReady('Finalizar compra');
    await told('O carrinho mudou. Confira os dados antes de finalizar.', 'warning');
  };
  await put('5001', 3);
  await isRefused();
  await screen.findByText('R$ 85,37');

  // Another way to pay, and back.
  await ask(
    'mutation { saveCartOfflinePaymentMethod(storeId: "9101", paymentMethodId: "offline-3", changeFor: 0) { message } }',
  );
  await isRefused();
  await screen.findByText('Na entrega - Vale-alimentação');
  await ask('mutation { saveCartOnlinePaymentMethod(storeId: "9101", paymentMethodId: "online-3") { message } }');
  await isRefused();

  // Other goods for the same money.
  sandbox.do({ action: 'changeProduct', id: '6001', patch: { price: 2790 } });
  await put('5001', 2);
  await put('6001', 1);
  await isRefused();

  sandbox.do({ action: 'changeProduct', id: '6001', patch: { stock: 0 } });
  await isRefused();
  await press('Continuar');
  await screen.findByText('R$ 56,92');

  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await pressReady('Finalizar compra');
  await told('Não foi possível recuperar o carrinho', 'danger');
  expect(sent('CreateCartOrder')).toEqual([]);

  await pressReady('Finalizar compra');
  await arriveAt('pix');
});

test('who goes on with a cart that has been emptied elsewhere hears why she lands at home', async () => {
  await openCart();
  sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: {} });
  await pressReady('Avançar');
  await told('O carrinho está vazio. Se a compra já foi feita, ela está em seus pedidos.', 'warning');
  await arriveAt('tab_club_home');
});

test('a cart that another phone has ordered leads to her orders', async () => {
  await reachSummary();
  const { ask } = await signIn(sandbox, 'ana@example.com');
  await ask('mutation { createCartOrder(storeId: "9101", sessionId: "") { message } }');
  await pressReady('Finalizar compra');
  await told(uncertain, 'warning');
  await arriveAt('orders');
  expect(sent('CreateCartOrder')).toEqual([]);
});

test.each([
  ['another way to pay', 1, () => press('Pix')],
  [
    'another time',
    2,
    async () => {
      await choose(/08:00 ~ 12:00$/);
      await pressReady('Avançar');
    },
  ],
])('an order that is done only once she has gone back for %s leads to her orders', async (_, steps, goOn) => {
  await reachSummary();
  for (let step = 0; step < steps; step++) await goBack();
  const { ask } = await signIn(sandbox, 'ana@example.com');
  await ask('mutation { createCartOrder(storeId: "9101", sessionId: "") { message } }');
  await goOn();
  await told(uncertain, 'warning');
  await arriveAt('orders');
});

test('with no word of order or cart, the next press asks for the cart before it orders', async () => {
  await reachSummary();
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'cut' });
  // The first is asked for before the order, the second after it.
  sandbox.plan({ operation: 'Cart', outcome: 'delay', ms: 0 });
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await pressReady('Finalizar compra');
  await told(uncertain, 'warning');
  expect(shownRoute()?.name).toBe('checkout_summary');

  await pressReady('Finalizar compra');
  await arriveAt('orders');
  expect(sent('CreateCartOrder')).toHaveLength(1);
});

test.each([
  ['that takes too long', () => Promise.reject(Object.assign(new Error(), { name: 'TimeoutError' }))],
  ['whose connection is lost', () => Promise.reject(new TypeError('Network request failed'))],
  ['that a gateway no longer waits for', async () => new Response('', { status: 504 })],
])('an order %s is not called a failure: it may still be made', async (_, end) => {
  await reachSummary();
  const { fetch } = globalThis;
  const orders: (() => Promise<Response>)[] = [];
  globalThis.fetch = async (input, init) => {
    if (!String(init?.body).includes('CreateCartOrder')) return fetch(input, init);
    orders.push(() => fetch(input, init));
    return end();
  };
  await pressReady('Finalizar compra');
  await told(uncertain, 'warning');

  await orders[0]!();
  await pressReady('Finalizar compra');
  await arriveAt('orders');
  expect(orders).toHaveLength(1);
});

test('change is checked to the cent and goes only with cash; the summary waits for its cart', async () => {
  await reachPayment();
  await choose('Pagar na retirada');
  await press('Dinheiro');
  await type('changePaymentInput', '5691');
  await press('Confirmar');
  await told('O valor do troco deve ser maior que o valor da compra', 'warning');

  await type('changePaymentInput', '5692');
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await pressReady('Confirmar');
  await told('Não foi possível recuperar o carrinho');
  expect(shownRoute()?.name).toBe('checkout_payment_method');
  await pressReady('Confirmar');
  await screen.findByText('Na entrega - Dinheiro');

  await goBack();
  const voucher = await screen.findByRole('button', { name: 'Vale-alimentação' });
  sandbox.plan({ operation: 'SaveCartOfflinePaymentMethod', outcome: 'delay', ms: 1000 });
  await fireEvent.press(voucher);
  await press('Cartão na maquininha');
  await fireEvent.press(voucher);
  await screen.findByText('Na entrega - Vale-alimentação');
  expect(sent('SaveCartOfflinePaymentMethod').map(({ changeFor }) => changeFor)).toEqual([56.92, 56.92, 0]);
});

test('a saved card’s code is asked anew, and is forgotten with the checkout', async () => {
  const payByCard = async () => {
    await press(/^Visa/);
    expect(await screen.findByTestId('cardFormCvvInput')).toHaveDisplayValue('');
    await type('cardFormCvvInput', '123');
    await pressReady('Avançar');
    await arriveAt('checkout_summary');
  };
  await reachPayment();
  await payByCard();
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'error', code: 'X', message: 'Cartão sem limite' });
  await pressReady('Finalizar compra');
  await told('Cartão sem limite', 'danger');
  await arriveAt('checkout_payment_method');

  await payByCard();
  await goBack();
  await goBack();
  expect(readCardRecords().tokenizedCard).toMatchObject({ id: 'card-1' });
  await goBack();
  await waitFor(() => expect(readCardRecords()).toEqual(noCard));
});

test('after an order the button stays disabled and back does nothing', async () => {
  await reachPayment();
  await choose('Pagar na retirada');
  await press('Vale-alimentação');
  await pressReady('Finalizar compra');
  await screen.findByRole('button', { name: 'Finalizar compra', disabled: true, busy: false });
  await fireEvent.press(screen.getAllByTestId('backButton').at(-1)!);
  expect(shownRoute()?.name).toBe('checkout_summary');
  overlay.hide();
  await arriveAt('order_details');
});

test('without the products for pick-up only, the freight is that of the smaller cart', async () => {
  await openCart({ items: { 5001: 3, 6116: 1 }, local: { deliveryType: 'DELIVERY', address: home } });
  await pressReady('Avançar');
  await screen.findByRole('radio', { name: /Entrega agendada.*Grátis/ });
  await choose(/08:00 ~ 12:00, R\$ 4,90/);
  await press('Remover os produtos da lista');
  await screen.findByRole('radio', { name: /Entrega agendada.*R\$ 7,90/ });
  expect(screen.getByRole('radio', { name: /08:00 ~ 12:00, R\$ 4,90/, checked: true })).toBeVisible();
});

test('the other delivery is offered for such products only where it can be chosen', async () => {
  await openCart({ items: { 5001: 1, 6116: 1 }, local: { deliveryType: 'DELIVERY', address: home } });
  const change = { name: 'Mudar tipo de entrega' };
  await pressReady('Avançar');
  await screen.findByRole('button', { name: 'Remover os produtos da lista' });
  expect(screen.queryByRole('button', change)).toBeNull();

  await goBack();
  for (let bags = 1; bags < 3; bags++) await fireEvent.press(screen.getAllByRole('button', { name: /^Aumentar/ })[0]!);
  await pressReady('Avançar');
  await press(change.name);
  await screen.findByRole('radio', { name: /Entrega expressa/, checked: true });
});

test.each([
  [
    'that shrinks has the schedules asked for again, and a chosen time stays',
    ['5010'],
    async () => {
      await screen.findByRole('radio', { name: /Entrega agendada.*R\$ 7,90/ });
      await screen.findByRole('radio', { name: /08:00 ~ 12:00, R\$ 4,90/, checked: true });
      await pressReady('Avançar');
      await arriveAt('checkout_payment_method');
    },
  ],
  [
    'that falls below the minimum is told what is missing',
    ['5001'],
    async () => {
      await screen.findByText('Faltam somente R$ 0,01 para atingir o valor mínimo do pedido que é de R$ 50,00');
      await screen.findByText('Nenhum horário de entrega disponível para o endereço selecionado');
    },
  ],
  ['that is emptied leads home', ['5001', '5010'], () => arriveAt('tab_club_home')],
])('in front of the schedules, a cart %s', async (_, soldOut, then) => {
  await openCart({ items: { 5001: 3, 5010: 1 }, local: { deliveryType: 'DELIVERY', address: home } });
  soldOut.forEach((id) => sandbox.do({ action: 'changeProduct', id, patch: { stock: 0 } }));
  sandbox.plan({ operation: 'Cart', outcome: 'delay', ms: 1500 });
  await pressReady('Avançar');
  await screen.findByRole('radio', { name: /Entrega agendada.*Grátis/ });
  await choose(/08:00 ~ 12:00, R\$ 4,90/);
  await pressReady('Continuar');
  await then();
});

async function typeCard() {
  await press('Cartão de Crédito');
  await type('card_number', '5555555555554444');
  await type('name', 'Ana Moura');
  await type('expiration_date', '1240');
  await type('cvv', '987');
  await type('cpf', '11122233396');
  await type('birthday', '17041988');
}

test('the wish to keep a card does not pass on to the next', async () => {
  await reachPayment();
  await typeCard();
  await fireEvent.press(screen.getByTestId('select-saveCard'));
  await press('Avançar com este cartão');
  await arriveAt('checkout_summary');
  await goBack();
  await press('Cartão de Crédito');
  expect(await screen.findByTestId('select-saveCard')).not.toBeChecked();
});

test('a card that was given up during its check does not take the place of the next choice', async () => {
  await reachPayment();
  await typeCard();
  sandbox.plan({ operation: 'ValidateCard', outcome: 'delay', ms: 2000 });
  await press('Avançar com este cartão');
  await screen.findByRole('button', { name: 'Avançar com este cartão', busy: true });
  await fireEvent.press(screen.getAllByTestId('backButton', { includeHiddenElements: true }).at(-1)!);

  await press('Cartão de Débito');
  await screen.findByRole('button', { name: 'Avançar com este cartão', busy: false });
  expect(sent('ValidateCard')).toHaveLength(1);
  expect(readCardRecords()).toEqual(noCard);
});

test('a summary whose cart could not be had asks for another try', async () => {
  sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: { 5001: 2 } });
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await renderScreen('checkout_summary', { as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  await press('Tentar novamente');
  await screen.findByRole('button', { name: 'Finalizar compra', disabled: false });
});

test('a summary that is reached again after a change of the cart shows the new total', async () => {
  await reachSummary();
  for (let step = 0; step < 3; step++) await goBack();
  await press(/^Aumentar/);
  await goTo('checkout_summary');
  await screen.findByText('R$ 85,37');
});

describe('when the session ends', () => {
  test('nothing of a typed card stays', async () => {
    await reachPayment();
    await press('Cartão de Crédito');
    const fields = { card_number: '5555 5555 5555 4444', name: 'ANA MOURA', cpf: '111.222.333-96' };
    for (const [field, text] of Object.entries(fields)) await type(field, text);
    expect(screen.getByTestId('cpf')).toHaveDisplayValue(fields.cpf);
    await endSession();
    await logInHere('ana@example.com');
    await screen.findByTestId('cpf');
    for (const field of Object.keys(fields)) expect(screen.getByTestId(field)).toHaveDisplayValue('');
  });

  test('the schedules beneath another step are asked for only with a login', async () => {
    await openCart({ items: { 5001: 3 }, local: { deliveryType: 'DELIVERY', address: work } });
    await pressReady('Avançar');
    await choose(/08:00 ~ 12:00/);
    await pressReady('Avançar');
    await arriveAt('checkout_payment_method');
    await endSession();
    await arriveAt('auth');
    await settled();
    expect(sent('DeliverySchedule')).toHaveLength(1);
    expect(messages()).toEqual([]);
  });

  test('the purchase still goes where it was to go', async () => {
    await openCart({ items: { 5001: 3 }, local: { deliveryType: 'DELIVERY', address: work } });
    await pressReady('Avançar');
    await choose(/08:00 ~ 12:00, R\$ 4,90/);
    await pressReady('Avançar');
    await press('Pix');
    await arriveAt('checkout_summary');
    await endSession();
    await logInHere('ana@example.com');
    await pressReady('Finalizar compra');
    await arriveAt('pix');
    const [order] = sandbox.do({ action: 'readOrders' }) as { address: string }[];
    expect(order!.address).toContain(work.street);
  });

  test.each([
    ['expiry', 'ana@example.com', 'orders'],
    ['expiry', 'heitor@example.com', 'checkout_summary'],
    ['logout', 'ana@example.com', 'checkout_summary'],
  ] as const)('by %s before the order is answered, %s comes back to "%s"', async (end, username, route) => {
    sandbox.do({ action: 'fillCart', username, items: { 5001: 2 }, storeId: '9101' });
    await reachSummary();
    sandbox.plan({ operation: 'CreateCartOrder', outcome: 'late', ms: 500 });
    await pressReady('Finalizar compra');
    await waitFor(() => expect(sent('CreateCartOrder')).toHaveLength(1));
    await endSession(end);
    await logInHere(username);
    if (route === 'orders') await told(uncertain, 'warning');
    await settled();
    expect(shownRoute()?.name).toBe(route);
    if (route !== 'orders') expect(messages()).toEqual([]);
  });

  test('the remark is forgotten, by the summary as by the order', async () => {
    await reachSummary();
    await writeRemark('Adicionar observação', 'Portão azul');
    await endSession();
    await logInHere('ana@example.com');
    await screen.findByRole('button', { name: 'Adicionar observação' });
    expect(screen.queryByText('Portão azul')).toBeNull();
    await pressReady('Finalizar compra');
    await arriveAt('pix');
    expect(sent('SaveCartRemarks')).toEqual([]);
  });
});
