/*
 * Walks through the checkout as a shopper does, by pressing and typing, against a sandbox back
 * end. Most tests reach the summary, plan how the next calls of an operation end, press the order
 * button and then compare messages, routes and the operations that were sent. Behind that button
 * the order of calls is fixed: the cart is fetched and compared, a remark is saved, and then the
 * order is sent. Plans for the same operation are used up in the order given, so each test depends
 * on how often the cart is fetched.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { overlay } from '@/components/Animation/overlay';
import * as antiFraud from '@/platform/antiFraud';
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
  stackedRoutes,
  waitForIdle,
} from '@/testing/app';
import {
  choose,
  pressReady,
  reachPayment,
  renderCart,
  typeCard,
  waitForRoute,
  type Purchase,
} from '@/testing/checkout';
import { endSession, logInOnScreen } from '@/testing/loginForm';
import { pressWithoutWaiting, tap, type } from '@/testing/interactions';
import { setOnline } from '@/testing/network';
import { currentAddress, homeAddress, workAddress } from '@/testing/places';
import { changeResponses, holdResponse } from '@/testing/sandbox';
import { dateHelper } from '@/utils/dateHelper';
import { logIn } from '../../../sandbox/client';
import { day } from '../../../sandbox/dates';
import { readCardRecords } from './cardRecords';

/**
 * Expected whenever an order may exist although no answer confirmed it. Telling the shopper that
 * it failed could make them buy twice.
 */
const uncertainOutcome =
  'Não conseguimos confirmar se o pedido foi feito. Confira em seus pedidos antes de comprar de novo.';
/**
 * Expected only if no try can have reached the back end, so that ordering again can't duplicate
 * anything.
 */
const notSent = 'O pedido não chegou a ser enviado. Confira sua conexão e finalize a compra de novo.';
const orderFailed = 'Erro ao finalizar a compra';
/**
 * Clearing writes null to both records, not undefined, and toEqual tells these apart.
 */
const noCard = { cardResponse: null, tokenizedCard: null };
/**
 * What an order by Pix or on delivery sends for the default cart. Tests spread it and replace just
 * the fields they are about.
 */
const orderWithoutCard = {
  storeId: '9101',
  sessionId: '',
  receiptDocumentNo: '111.222.333-96',
  alternativeLabel: false,
  paymentReservation: false,
};

/**
 * Pix needs no further input, which makes it the shortest way to the summary.
 */
async function reachSummary(purchase?: Purchase) {
  await reachPayment(purchase);
  await press('Pix');
  await waitForRoute('checkout_summary');
}

/**
 * The first argument is the button's present label, which depends on whether there is a remark.
 * The last line waits for the label that fits the new text, so the sheet has saved before the test
 * goes on.
 */
async function writeRemark(button: string, text: string) {
  await press(button);
  await type('remarkInput', text);
  await press('Salvar');
  await screen.findByRole('button', { name: text ? 'Editar observação' : 'Adicionar observação' });
}

// The steps are listed from the bottom of the stack. The exact comparison also proves that the
// summary and the steps after the reopened one are gone.
test.each([
  ['ORDER_RETURN_TO_CART', ['cart']],
  ['ORDER_RETURN_TO_SCHEDULE_DELIVERY', ['cart', 'checkout']],
  ['ORDER_RETURN_TO_PAYMENT', ['cart', 'checkout', 'checkout_payment_method']],
])('%s reopens its step as a new screen, with nothing above it', async (code, steps) => {
  await reachSummary();
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'error', code });
  await pressReady('Finalizar compra');
  await expectMessage(orderFailed, 'danger');
  await waitFor(() => expect(stackedRoutes()).toEqual(['more', ...steps]));
});

test('a remark that was cleared after a refusal is not part of the order', async () => {
  await reachSummary();
  // The refused order reopens the summary under the same route name, so only the key can tell the
  // new screen from the old one.
  const { key } = currentRoute()!;
  await writeRemark('Adicionar observação', 'ORDER_RETURN_TO_RESUME');
  sandbox.plan({ operation: 'SaveCartRemarks', outcome: 'error' });
  await pressReady('Finalizar compra');
  await expectMessage('Erro planejado', 'danger');
  // A remark that couldn't be saved stops the order, which would otherwise go out without it.
  expect(sent('CreateCartOrder')).toEqual([]);

  await pressReady('Finalizar compra');
  await waitFor(() => expect(currentRoute()!.key).not.toBe(key));

  await writeRemark('Editar observação', '');
  await pressReady('Finalizar compra');
  await waitForRoute('pix');
  // The first save fails, the second succeeds, and the third clears the text. The clearing has to
  // be sent because the back end still holds the remark of the refused order.
  const remarks = ['ORDER_RETURN_TO_RESUME', 'ORDER_RETURN_TO_RESUME', ''];
  expect(sent('SaveCartRemarks')).toEqual(remarks.map((text) => ({ storeId: '9101', remarks: text })));
  // After the order none of the checkout steps is left to go back to.
  expect(stackedRoutes()).toEqual(['more', 'pix']);
});

// The opposite of the test above: failing to save a remark stops the order, but failing to clear
// one doesn't, and the shopper isn't told either.
test('a remark that the back end refuses to clear does not stop the order', async () => {
  await reachSummary();
  await writeRemark('Adicionar observação', 'Sem sacolas');
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'refuse' });
  await pressReady('Finalizar compra');
  await expectMessage('Recusa planejada', 'danger');
  await writeRemark('Editar observação', '');
  // Only the clearing fails. The first order was refused after its remark had been saved, so there
  // is something to clear.
  sandbox.plan({ operation: 'SaveCartRemarks', outcome: 'error' });
  await pressReady('Finalizar compra');
  await waitForRoute('pix');
  expect(messages()).not.toContainEqual(expect.objectContaining({ message: 'Erro planejado' }));
});

test('after a refused order, the shopper can change the tax number for the receipt and order again', async () => {
  await reachSummary();
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'refuse' });
  await pressReady('Finalizar compra');
  await expectMessage('Recusa planejada', 'danger');
  await press(/111\.222\.333-96/);
  await type('documentInput', '52998224725');
  await press('Salvar');
  await screen.findByText('529.982.247-25');
  await pressReady('Finalizar compra');
  await waitForRoute('pix');
  // Both tries reach the back end and differ in the number alone. It's typed as bare digits but
  // sent formatted.
  expect(sent('CreateCartOrder')).toEqual([
    orderWithoutCard,
    { ...orderWithoutCard, receiptDocumentNo: '529.982.247-25' },
  ]);
});

test('the receipt goes to the address chosen for it, and a failing anti-fraud module does not stop the order', async () => {
  // Each function rejects its first call and works from then on, with an answer that contains its
  // argument.
  const flaky = () => jest.fn(async (key) => `session of ${key}`).mockRejectedValueOnce(new Error('offline'));
  const module = { start: flaky(), stop: flaky(), generateSessionId: flaky(), collectDeviceInformation: flaky() };
  const property = jest.replaceProperty(antiFraud, 'ClearSaleBridge', module as never);
  await reachSummary({ store: '104', local: { deliveryType: 'DELIVERY', address: homeAddress } });
  await press(/^Escolher endereço/);
  await choose(new RegExp(workAddress.street!));
  // The module fails to generate the session's id first, then to collect the device's data.
  for (let failure = 0; failure < 2; failure++) {
    sandbox.plan({ operation: 'CreateCartOrder', outcome: 'error' });
    await pressReady('Finalizar compra');
    await expectMessage(orderFailed, 'danger');
  }
  await pressReady('Finalizar compra');
  await waitForRoute('pix');
  const order = { ...orderWithoutCard, storeId: '9104', receiptAddress: workAddress.id };
  // The first try stops at the id and the second at the device's data, so neither carries the
  // module's session id. Both functions work at the third try, and its id is sent.
  expect(sent('CreateCartOrder')).toEqual([order, order, { ...order, sessionId: 'session of sandbox-fingerprint' }]);
  // Choosing an address for the receipt must leave the delivery address alone.
  expect(currentAddress()).toMatchObject({ id: homeAddress.id });
  property.restore();
});

test('only what the summary shows is ordered, not what another phone has changed since', async () => {
  await reachSummary();
  // A second login to the same account plays the other phone: its changes reach the back end
  // without the app noticing.
  const { send } = await logIn(sandbox, 'ana@example.com');
  const setQuantity = (productId: string, quantity: number) =>
    send(
      `mutation { addOrUpdateCartItem(data: { productId: "${productId}", quantity: ${quantity}, storeId: "9101" }) { __typename } }`,
    );
  // Each warning also refreshes the summary, which becomes the basis of the next comparison.
  // That's why a single test can go through many changes, one at a time.
  const expectCartChanged = async () => {
    await pressReady('Finalizar compra');
    await expectMessage('O carrinho mudou. Confira os dados antes de finalizar.', 'warning');
  };
  await setQuantity('5001', 3);
  await expectCartChanged();
  // Three units at 27,90 make 83,70, and the service adds 1,67.
  await screen.findByText('R$ 85,37');

  // Another payment method, and back.
  await send(
    'mutation { saveCartOfflinePaymentMethod(storeId: "9101", paymentMethodId: "offline-3", changeFor: 0) { message } }',
  );
  await expectCartChanged();
  await screen.findByText('Na entrega - Vale-alimentação');
  await send('mutation { saveCartOnlinePaymentMethod(storeId: "9101", paymentMethodId: "online-3") { message } }');
  await expectCartChanged();

  // Each of these fields is changed in the response alone and must be enough for a warning, even
  // though the total stays the same.
  for (const change of [
    { receiverName: 'Seu Zé' },
    { scheduledDate: '2040-03-05' },
    { initialScheduledTime: '07:00:00' },
    { deliveryType: 'DELIVERY', deliveryAddress: workAddress },
  ]) {
    changeResponses('Cart', ({ data }) => data && Object.assign(data.cart, change));
    await expectCartChanged();
  }

  // Nothing but the total.
  await send('mutation { applyCartCoupon(storeId: "9101", coupon: "VALE5") { __typename } }');
  await expectCartChanged();
  // The coupon takes 5,00 off 85,37 while the products stay as they were.
  await screen.findByText('R$ 80,37');
  await send('mutation { removeCartCoupon(storeId: "9101") { message } }');
  await expectCartChanged();

  // Other products at the same total.
  sandbox.do({ action: 'changeProduct', id: '6001', patch: { price: 2790 } });
  // Two units at 27,90 and one of the other product, now also 2790 cents, keep the total at 85,37.
  // Comparing totals alone would miss this change.
  await setQuantity('5001', 2);
  await setQuantity('6001', 1);
  await expectCartChanged();

  sandbox.do({ action: 'changeProduct', id: '6001', patch: { stock: 0 } });
  await expectCartChanged();
  await press('Continuar');
  // The product without stock is gone. Two units make 55,80, and 1,12 of service gives 56,92.
  await screen.findByText('R$ 56,92');

  // A cart that fails to load gets its own message and blocks the order too, since there is
  // nothing to compare the summary with.
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await pressReady('Finalizar compra');
  await expectMessage('Não foi possível recuperar o carrinho', 'danger');
  expect(sent('CreateCartOrder')).toEqual([]);

  // Nothing has changed since the last successful fetch, so this press finally orders.
  await pressReady('Finalizar compra');
  await waitForRoute('pix');
});

test('a cart can be ordered even if its lines come, and are summed up, in another order each time', async () => {
  await reachSummary({ items: { 5001: 2, 5010: 1 } });
  // Installed only after the summary is open, so the next cart differs from the shown one in the
  // order of its lines and in the last bits of its total. Neither may count as a change.
  changeResponses('Cart', ({ data: { cart } }) => {
    cart.cartItems.reverse();
    cart.checkOutTotalValueWithShipping *= 1 + Number.EPSILON;
  });
  await pressReady('Finalizar compra');
  await waitForRoute('pix');
});

test('a line whose product no longer exists is left out, and the rest of the cart can be ordered', async () => {
  changeResponses('Cart', ({ data }) => {
    for (const line of data.cart.cartItems) if (line.product.id === '5010') line.product = null;
  });
  await reachSummary({ items: { 5010: 1, 5001: 2 } });
  // Hidden elements are counted too, so the line without a product can't merely be out of sight.
  expect(screen.getAllByTestId('cartItem', { includeHiddenElements: true })).toHaveLength(1);
  await pressReady('Finalizar compra');
  await waitForRoute('pix');
});

test('continuing with a cart that was emptied elsewhere leads home, and a message says why', async () => {
  await renderCart();
  // Emptied behind the app's back, after the cart screen has loaded its two products' worth of
  // data.
  sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: {} });
  await pressReady('Avançar');
  // The message mentions the orders because an order that was placed elsewhere leaves an empty
  // cart as well.
  await expectMessage('O carrinho está vazio. Se a compra já foi feita, ela está em seus pedidos.', 'warning');
  await waitForRoute('tab_club_home');
});

test('confirming a cart that was already ordered on another phone leads to the orders', async () => {
  await reachSummary();
  const { send } = await logIn(sandbox, 'ana@example.com');
  // Ordering empties the cart. The summary then finds nothing to compare, sends no second order
  // and leads to the orders instead.
  await send('mutation { createCartOrder(storeId: "9101", sessionId: "") { message } }');
  await pressReady('Finalizar compra');
  await expectMessage(uncertainOutcome, 'warning');
  await waitForRoute('orders');
  expect(sent('CreateCartOrder')).toEqual([]);
});

// The number tells how many steps the shopper goes back: one to the payment, two to the schedule.
// The function then moves forward again from there.
test.each([
  ['another payment method', 1, () => press('Pix')],
  [
    'another time',
    2,
    async () => {
      await choose(/08:00 ~ 12:00$/);
      await pressReady('Avançar');
    },
  ],
])(
  'an order that is only placed once the shopper has gone back for %s leads to the orders',
  async (_, steps, advance) => {
    await reachSummary();
    for (let step = 0; step < steps; step++) await goBack();
    const { send } = await logIn(sandbox, 'ana@example.com');
    // Placed only now, so the app has no sign of it until the step tries to go on.
    await send('mutation { createCartOrder(storeId: "9101", sessionId: "") { message } }');
    await advance();
    await expectMessage(uncertainOutcome, 'warning');
    await waitForRoute('orders');
  },
);

// The response to the order is cut, but the order itself is placed. As the cart can't be loaded
// afterwards either, the app has no way to know and stays on the summary.
test('if the order gets no response and the cart fails to load, the next press fetches the cart first', async () => {
  await reachSummary();
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'cut' });
  // The first cart is fetched before the order, the second after it.
  sandbox.plan({ operation: 'Cart', outcome: 'delay', ms: 0 });
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await pressReady('Finalizar compra');
  await expectMessage(uncertainOutcome, 'warning');
  expect(currentRoute()?.name).toBe('checkout_summary');

  // This press finds the cart empty before it orders, which is why the back end sees a single
  // order.
  await pressReady('Finalizar compra');
  await waitForRoute('orders');
  expect(sent('CreateCartOrder')).toHaveLength(1);
});

// Three ends that say nothing about the order itself: the app's own time limit, a lost connection
// and a gateway that gave up waiting.
test.each([
  ['that takes too long', () => Promise.reject(Object.assign(new Error(), { name: 'TimeoutError' }))],
  ['whose connection is lost', () => Promise.reject(new TypeError('Network request failed'))],
  ['that times out at a gateway', async () => new Response('', { status: 504 })],
])('an order %s is not reported as failed: it may still be placed', async (_, endRequest) => {
  await reachSummary();
  const { fetch } = globalThis;
  const orders: (() => Promise<Response>)[] = [];
  // Only the order is intercepted. Its real request is kept for later, and the app gets the
  // planned failure right away.
  globalThis.fetch = async (input, init) => {
    if (!String(init?.body).includes('CreateCartOrder')) return fetch(input, init);
    orders.push(() => fetch(input, init));
    return endRequest();
  };
  await pressReady('Finalizar compra');
  await expectMessage(uncertainOutcome, 'warning');

  // Now the kept request goes through, as if the back end had been slow. The next press must
  // discover that order instead of sending another.
  await orders[0]!();
  await pressReady('Finalizar compra');
  expect(messages()).not.toContainEqual({ message: orderFailed, kind: 'danger' });
  await waitForRoute('orders');
  expect(orders).toHaveLength(1);
});

describe('an order', () => {
  // Some of these tests switch to fake timers, which would otherwise stay in force for the ones
  // that follow.
  afterEach(() => void jest.useRealTimers());
  // Stacked screens keep their own back buttons; the last one belongs to the screen on top.
  const pressBack = () => fireEvent.press(screen.getAllByTestId('backButton').at(-1)!);

  /** Presses the button. The network goes before it, or once the back end has received this operation. */
  async function orderAndLoseNetwork(lastOperation?: string) {
    await reachSummary();
    await writeRemark('Adicionar observação', 'Portão azul');
    // Switched only after the summary is reached. With advanceTimers the fake clock also runs
    // along with real time, so waiting still works.
    jest.useFakeTimers({ advanceTimers: true });
    const button = await screen.findByRole('button', { name: 'Finalizar compra' });
    // Holding the response of one operation lets the network go before the next one starts. With
    // "Cart" held it's the remark that waits for the network, and with nothing held it's the cart.
    const response = lastOperation ? holdResponse(`"operationName":"${lastOperation}"`) : undefined;
    if (!response) await setOnline(false);
    await tap(button);
    await response?.arrival;
    await setOnline(false);
    response?.release();
    await waitForIdle();
  }

  // The number is how many remarks the back end has received by then: only in the last row has
  // that step been passed.
  test.each([
    ['the cart', undefined, 0],
    ['the remark', 'Cart', 0],
    ['the order itself', 'SaveCartRemarks', 1],
  ])('is cancelled by leaving while %s waits for the network', async (_, lastOperation, remarks) => {
    await orderAndLoseNetwork(lastOperation);
    await pressBack();
    expect(currentRoute()?.name).toBe('checkout_payment_method');
    // An order that is still wanted would be reported as not sent by now.
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(messages()).toEqual([]);
    // Reconnecting would release whatever still waits, so only the checks after this prove that
    // the order was really cancelled.
    await setOnline(true);
    await waitForIdle();
    expect(sent('SaveCartRemarks')).toHaveLength(remarks);
    expect(sent('CreateCartOrder')).toEqual([]);
    expect(messages()).toEqual([]);
  });

  test('cannot be left once it has been sent', async () => {
    await reachSummary();
    const response = holdResponse('CreateCartOrder');
    await pressWithoutWaiting('Finalizar compra');
    await response.arrival;
    // The back end already has the order, so leaving can't cancel it any more: the press is
    // ignored, and the response still leads on to the payment.
    await pressBack();
    expect(currentRoute()?.name).toBe('checkout_summary');
    response.release();
    await waitForRoute('pix');
  });

  test('whose response takes over a minute is not reported as never sent', async () => {
    await reachSummary();
    jest.useFakeTimers({ advanceTimers: true });
    const response = holdResponse('CreateCartOrder');
    await pressWithoutWaiting('Finalizar compra');
    await response.arrival;
    // The minute limits the wait for the network, before sending. Here the order has arrived, so
    // the message must leave its outcome open.
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(messages()).toEqual([{ message: uncertainOutcome, kind: 'warning' }]);
    await waitForRoute('orders');
  });

  // In both cases the order is over and only the cart's refetch is pending, so back works again.
  // The message still appears once the network returns, but only the lost order takes the shopper
  // away from the payment step.
  test.each([
    ['lost', { outcome: 'cut' }, uncertainOutcome, 'orders'],
    ['refused', { outcome: 'error', code: 'ORDER_RETURN_TO_RESUME' }, orderFailed, 'checkout_payment_method'],
  ] as const)('that was %s can be left while the cart waits for the network', async (_, plan, message, route) => {
    await reachSummary();
    sandbox.plan({ operation: 'CreateCartOrder', ...plan });
    const response = holdResponse('CreateCartOrder');
    await pressWithoutWaiting('Finalizar compra');
    await response.arrival;
    // Offline before the response is released, so that the order's answer arrives but the cart
    // fetch that follows has to wait.
    await setOnline(false);
    response.release();
    await waitForIdle();
    await pressBack();
    expect(currentRoute()?.name).toBe('checkout_payment_method');
    await setOnline(true);
    await expectMessage(message);
    await waitForIdle();
    expect(currentRoute()?.name).toBe(route);
  });

  describe('that has waited for the network for a minute', () => {
    /** The timers of a phone that sleeps don't fire. */
    const sleep = () => jest.setSystemTime(Date.now() + 60_000);

    // These rows move the clock without firing any timer, so the app must notice the elapsed
    // minute when the network returns. A timer alone would let the old order through.
    test.each([
      ['the cart', undefined],
      ['the order itself', 'SaveCartRemarks'],
    ])('is not sent any more, and the shopper can press again (%s waited)', async (_, lastOperation) => {
      await orderAndLoseNetwork(lastOperation);
      sleep();
      await setOnline(true);
      await expectMessage(notSent, 'danger');
      expect(sent('CreateCartOrder')).toEqual([]);
      await pressReady('Finalizar compra');
      await waitForRoute('pix');
      // Exactly one: the expired order hasn't slipped out beside the new one.
      expect(sent('CreateCartOrder')).toHaveLength(1);
    });

    test('is reported as not sent while the phone is still offline', async () => {
      await orderAndLoseNetwork('SaveCartRemarks');
      // Here the timers do fire, so the message must come without waiting for the network.
      await act(() => jest.advanceTimersByTimeAsync(60_000));
      await expectMessage(notSent, 'danger');
      // The order was given up while offline, and reconnecting must not send it after all.
      await setOnline(true);
      await screen.findByRole('button', { name: 'Finalizar compra', busy: false });
      await waitForIdle();
      expect(sent('CreateCartOrder')).toEqual([]);
    });

    // The first try loses its response, and the cart fetch after it fails. The second never leaves
    // the phone, but the first may have been placed, so "not sent" would be wrong for the purchase
    // as a whole.
    test('is not reported as never sent if an earlier try may have placed it', async () => {
      await reachSummary();
      jest.useFakeTimers({ advanceTimers: true });
      sandbox.plan({ operation: 'CreateCartOrder', outcome: 'cut' });
      sandbox.plan({ operation: 'Cart', outcome: 'delay', ms: 0 });
      sandbox.plan({ operation: 'Cart', outcome: 'error' });
      await pressReady('Finalizar compra');
      const button = await screen.findByRole('button', { name: 'Finalizar compra', busy: false });
      await setOnline(false);
      await tap(button);
      await act(() => jest.advanceTimersByTimeAsync(60_000));
      expect(messages()).toEqual([{ message: uncertainOutcome, kind: 'warning' }]);
    });

    // The wait has expired as well, but the cart that was ordered elsewhere matters more: the
    // shopper is led to the orders and not told to try again.
    test('leads to the orders if another phone has ordered the cart meanwhile', async () => {
      await orderAndLoseNetwork();
      const { send } = await logIn(sandbox, 'ana@example.com');
      await send('mutation { createCartOrder(storeId: "9101", sessionId: "") { message } }');
      sleep();
      await setOnline(true);
      await expectMessage(uncertainOutcome, 'warning');
      await waitForRoute('orders');
      await goTo('checkout_summary');
      // The button offers to add a remark again, so the one written for the ordered cart is gone.
      await screen.findByRole('button', { name: 'Adicionar observação' });
    });
  });
});

test('the change is checked to the cent and only sent for cash; the summary waits for the cart', async () => {
  await reachPayment({ local: { deliveryType: 'DELIVERY', address: homeAddress } });
  await choose('Pagar na entrega');
  await press('Dinheiro');
  // 55,80 + 1,12 of service + 7,90 of shipping + 4,90 for the time slot
  await type('changePaymentInput', '6971');
  // The digits are cents and the total is 69,72: 69,71 is refused by the app itself, and the exact
  // 69,72 passes.
  await press('Confirmar');
  await expectMessage('O valor do troco deve ser maior que o valor da compra', 'warning');

  await type('changePaymentInput', '6972');
  sandbox.plan({ operation: 'SaveCartOfflinePaymentMethod', outcome: 'refuse' });
  await pressReady('Confirmar');
  await expectMessage('Recusa planejada', 'danger');
  // The payment is saved this time, but the summary must not open with an outdated cart, so the
  // shopper stays and presses again.
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await pressReady('Confirmar');
  await expectMessage('Não foi possível recuperar o carrinho');
  expect(currentRoute()?.name).toBe('checkout_payment_method');
  await pressReady('Confirmar');
  await screen.findByText('Na entrega - Dinheiro');

  await goBack();
  const voucher = await screen.findByRole('button', { name: 'Vale-alimentação' });
  // The slow save leaves time for two more presses, which must have no effect while it runs.
  sandbox.plan({ operation: 'SaveCartOfflinePaymentMethod', outcome: 'delay', ms: 1000 });
  await fireEvent.press(voucher);
  await press('Cartão na maquininha');
  await fireEvent.press(voucher);
  await screen.findByText('Na entrega - Vale-alimentação');
  // Cash was sent three times: refused, saved without a cart, and saved. The voucher was sent once
  // despite its two presses, and with 0, because change only makes sense for cash.
  expect(sent('SaveCartOfflinePaymentMethod').map(({ changeFor }) => changeFor)).toEqual([69.72, 69.72, 69.72, 0]);
});

test('an earlier checkout leaves its receiver, but no Pix payment for an order that is paid on delivery', async () => {
  // What an earlier checkout has left in the cart. The receiver is to be reused, but the Pix entry
  // must not decide where the new order leads.
  changeResponses('Cart', ({ data }) =>
    Object.assign(data.cart, { receiverName: 'Seu Zé', onlinePaymentMethod: 'PIX' }),
  );
  await reachPayment({ local: { deliveryType: 'DELIVERY', address: homeAddress } });
  expect(sent('SaveCartDeliverySchedule')).toMatchObject([{ receiverName: 'Seu Zé' }]);
  await choose('Pagar na entrega');
  await press('Vale-alimentação');
  await pressReady('Finalizar compra');
  // The overlay marks the end of an order without an online payment; the Pix screen must not open.
  await waitFor(() => expect(overlay.get()).not.toBeNull());
  expect(currentRoute()?.name).toBe('checkout_summary');
});

/** Orders with a card that is refused. The cart that is fetched afterwards ends as planned. */
async function orderWithRefusedCard(cartPlan: { outcome: 'error' | 'delay'; ms?: number }) {
  await reachSummary();
  // The code is none of those that name a step to return to, and the message to show is the back
  // end's own.
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'error', code: 'X', message: 'Cartão sem limite' });
  // This one is fetched before the order.
  sandbox.plan({ operation: 'Cart', outcome: 'delay', ms: 0 });
  sandbox.plan({ operation: 'Cart', ...cartPlan });
  await pressReady('Finalizar compra');
}

// The reason comes with the refusal itself, so neither the message nor the way back may depend on
// the cart that is fetched afterwards.
test('after a refused card the shopper learns why and returns to the payment, even if the cart fails to load', async () => {
  await orderWithRefusedCard({ outcome: 'error' });
  await expectMessage('Cartão sem limite', 'danger');
  await waitForRoute('checkout_payment_method');
});

async function payBySavedCard() {
  await press(/^Visa/);
  // Checked inside the helper, so that its second use, after a refusal, proves that the code
  // wasn't kept.
  expect(await screen.findByTestId('cardFormCvvInput')).toHaveDisplayValue('');
  await type('cardFormCvvInput', '123');
  await pressReady('Avançar');
  await waitForRoute('checkout_summary');
}

test('a saved card’s security code is asked for each time, and cleared on leaving the checkout', async () => {
  await reachPayment();
  await payBySavedCard();
  sandbox.plan({ operation: 'CreateCartOrder', outcome: 'error', code: 'X', message: 'Cartão sem limite' });
  await pressReady('Finalizar compra');
  await expectMessage('Cartão sem limite', 'danger');
  await waitForRoute('checkout_payment_method');

  await payBySavedCard();
  await goBack();
  await goBack();
  // Two steps back the first checkout screen is still mounted, so the card survives. One more
  // unmounts the last of them.
  expect(readCardRecords().tokenizedCard).toMatchObject({ id: 'card-1' });
  await goBack();
  // The clearing is deferred until after the unmount, hence the wait.
  await waitFor(() => expect(readCardRecords()).toEqual(noCard));
});

test('after an order the button stays disabled and back does nothing; the next one starts without its remark', async () => {
  await reachPayment();
  await choose('Pagar na retirada');
  await press('Vale-alimentação');
  await writeRemark('Adicionar observação', 'Portão azul');
  await pressReady('Finalizar compra');
  // Disabled but not busy: the order is finished, and a second press must not repeat it while the
  // overlay is up.
  await screen.findByRole('button', { name: 'Finalizar compra', disabled: true, busy: false });
  await fireEvent.press(screen.getAllByTestId('backButton').at(-1)!);
  expect(currentRoute()?.name).toBe('checkout_summary');
  // Hiding the overlay is what lets the app move on to the order's details.
  overlay.hide();
  await waitForRoute('order_details');
  await goTo('checkout_summary');
  await screen.findByRole('button', { name: 'Adicionar observação' });
});

test('a coupon that was used for an order is neither removed nor reported as removed', async () => {
  await renderCart({ items: { 5001: 3 } });
  await press(/^Cupom de desconto/);
  await type('couponInput', 'DEZ');
  await pressReady('Aplicar cupom');
  // A tenth of three units at 27,90, which is 83,70.
  await screen.findByText('Valor do Desconto: R$ 8,37');
  await pressReady('Avançar');
  await choose(/08:00 ~ 12:00$/);
  await pressReady('Avançar');
  await press('Pix');
  await pressReady('Finalizar compra');
  await waitForRoute('pix');
  // Ordering empties the cart, which could look as if the coupon no longer applied. A removal
  // caused by that would come late, so the test waits until nothing is running.
  await waitForIdle();
  expect(sent('RemoveCartCoupon')).toEqual([]);
  expect(messages()).toEqual([]);
});

test('after removing the pickup-only products, the shipping price is that of the smaller cart', async () => {
  await renderCart({ items: { 5001: 3, 6116: 1 }, local: { deliveryType: 'DELIVERY', address: homeAddress } });
  await pressReady('Avançar');
  // Free only because the pickup-only product counts towards the cart. Once it's removed, the
  // shipping costs 7,90, and an outdated schedule would still promise it for free.
  await screen.findByRole('radio', { name: /Entrega agendada.*Grátis/ });
  await choose(/08:00 ~ 12:00, R\$ 4,90/);
  await press('Remover os produtos da lista');
  await screen.findByRole('radio', { name: /Entrega agendada.*R\$ 7,90/ });
  // The refetched schedules must not discard the time that was chosen before.
  expect(screen.getByRole('radio', { name: /08:00 ~ 12:00, R\$ 4,90/, checked: true })).toBeVisible();
});

test.each(['refuse', 'error'] as const)(
  'if a time slot can’t be saved ("%s"), the schedules are refetched, and what is still offered stays chosen',
  async (outcome) => {
    await renderCart({ items: { 5001: 3 }, local: { deliveryType: 'DELIVERY', address: workAddress } });
    await pressReady('Avançar');
    await choose(/Entrega expressa/);
    // Noon keeps the date the same when the text is read in local time.
    const tomorrow = dateHelper.format(new Date(`${day(1)}T12:00`), 'EEEE d');
    const slot = new RegExp(`^${tomorrow}, 09:00 ~ 10:00$`, 'i');
    await choose(slot);
    await press(/^Nome:/);
    await type('receiverNameInput', 'Seu Zé');
    await press('Salvar');

    // Drops the first shipping method, the scheduled delivery, from the refetched answer. Its
    // disappearance proves the refetch, while the express slot remains and must stay checked.
    changeResponses('DeliverySchedule', ({ data }) => data.cartDeliverySchedule.deliveries.shift());
    const message = 'Este horário não está mais disponível.';
    sandbox.plan({ operation: 'SaveCartDeliverySchedule', outcome, message });
    await pressReady('Avançar');
    await expectMessage(message, 'warning');
    await waitFor(() => expect(screen.queryByText('Entrega agendada')).toBeNull());
    await screen.findByRole('radio', { name: slot, checked: true });
    expect(currentRoute()?.name).toBe('checkout');
    // Exactly one save was tried: the failure must not be repeated automatically, and the
    // receiver's name went along with the slot.
    expect(sent('SaveCartDeliverySchedule')).toEqual([
      {
        storeId: '9101',
        addressId: workAddress.id,
        deliveryScheduleItemId: 'express',
        timeRangeId: `express-${day(1)}-09:00`,
        receiverName: 'Seu Zé',
      },
    ]);
  },
);

test('for pickup-only products, another shipping method is offered if the cart reaches its minimum', async () => {
  await renderCart({ items: { 5001: 1, 6116: 1 }, local: { deliveryType: 'DELIVERY', address: homeAddress } });
  const changeOption = { name: 'Mudar tipo de entrega' };
  await pressReady('Avançar');
  await screen.findByRole('button', { name: 'Remover os produtos da lista' });
  // A single unit at 27,90 doesn't reach the minimum, so switching the shipping method would lead
  // nowhere and isn't offered.
  expect(screen.queryByRole('button', changeOption)).toBeNull();

  await goBack();
  // Two presses raise the first product to three units, which is 83,70.
  for (let bags = 1; bags < 3; bags++) await fireEvent.press(screen.getAllByRole('button', { name: /^Aumentar/ })[0]!);
  await pressReady('Avançar');
  await press(changeOption.name);
  await screen.findByRole('radio', { name: /Entrega expressa/, checked: true });
});

// Each row names the products that sell out after the cart was shown, and what the schedule step
// must do about it.
test.each([
  [
    'that shrinks refetches the schedules and keeps the chosen time',
    ['5010'],
    async () => {
      await screen.findByRole('radio', { name: /Entrega agendada.*R\$ 7,90/ });
      await screen.findByRole('radio', { name: /08:00 ~ 12:00, R\$ 4,90/, checked: true });
      await pressReady('Avançar');
      await waitForRoute('checkout_payment_method');
    },
  ],
  [
    'that falls below the minimum shows what is missing',
    ['5001'],
    async () => {
      // The remaining product counts as 49,99, one cent short of 50,00.
      await screen.findByText('Faltam somente R$ 0,01 para atingir o valor mínimo do pedido que é de R$ 50,00');
      await screen.findByText('Nenhum horário de entrega disponível para o endereço selecionado');
    },
  ],
  ['that is emptied leads home', ['5001', '5010'], () => waitForRoute('tab_club_home')],
])('on the schedule step, a cart %s', async (_, soldOut, expectResult) => {
  await renderCart({ items: { 5001: 3, 5010: 1 }, local: { deliveryType: 'DELIVERY', address: homeAddress } });
  soldOut.forEach((id) => sandbox.do({ action: 'changeProduct', id, patch: { stock: 0 } }));
  // The delay lets the schedule step open with the old cart, so the free shipping and the chosen
  // time are there before the change arrives.
  sandbox.plan({ operation: 'Cart', outcome: 'delay', ms: 1500 });
  await pressReady('Avançar');
  await screen.findByRole('radio', { name: /Entrega agendada.*Grátis/ });
  await choose(/08:00 ~ 12:00, R\$ 4,90/);
  await pressReady('Continuar');
  await expectResult();
});

test('the card that was typed last pays, and is only saved if the shopper has ticked that for it', async () => {
  await reachPayment();
  await payBySavedCard();
  await goBack();
  await typeCard();
  // Ticks the box for this card only; the form must come back unticked.
  await fireEvent.press(screen.getByTestId('select-saveCard'));
  await press('Avançar com este cartão');
  await waitForRoute('checkout_summary');
  await goBack();
  await press('Cartão de Crédito');
  expect(await screen.findByTestId('select-saveCard')).not.toBeChecked();
  expect(screen.getByTestId('Código de segurança do cartão')).toHaveDisplayValue('');
  // Only the security code is typed again: the rest of the card is still in the form.
  await type('Código de segurança do cartão', '987');
  sandbox.plan({ operation: 'SaveCartOnlinePaymentMethod', outcome: 'refuse' });
  await press('Avançar com este cartão');
  await expectMessage('Recusa planejada', 'danger');
  await pressReady('Avançar com este cartão');
  await pressReady('Finalizar compra');
  // The comparison is exact, so it also proves that the saved card used first isn't sent beside
  // the typed one.
  const order = { ...orderWithoutCard, card: '***', installments: 1, paymentReservation: true };
  await waitFor(() => expect(sent('CreateCartOrder')).toEqual([order]));
  // The refused payment makes the shopper press twice with the second card, and each press
  // validates it, hence three entries.
  expect(sent('ValidateCard').map(({ saveCard }) => saveCard)).toEqual([true, false, false]);
});

test('a card does not go along with the payment that another phone has chosen since', async () => {
  await reachPayment();
  await payBySavedCard();
  // From now on the cart names another online payment than the card chosen here.
  changeResponses('Cart', ({ data }) => Object.assign(data.cart, { onlinePaymentMethod: 'PICPAY' }));
  await pressReady('Finalizar compra');
  await screen.findByText('Online - PicPay');
  // The first press only revealed the change. The second orders what the summary now shows, and
  // the card must stay out of it.
  await pressReady('Finalizar compra');
  await waitFor(() => expect(sent('CreateCartOrder')).toEqual([orderWithoutCard]));
});

test('a card is sent even if the cart only names it once the summary is open', async () => {
  await reachPayment();
  // The cart doesn't name the payment yet when the summary opens. The chosen card must be kept
  // even so, since the method appears with the next fetch.
  const stop = changeResponses('Cart', ({ data }) => Object.assign(data.cart, { onlinePaymentMethod: null }));
  await payBySavedCard();
  stop();
  await pressReady('Finalizar compra');
  await expectMessage('O carrinho mudou. Confira os dados antes de finalizar.', 'warning');
  await pressReady('Finalizar compra');
  await waitFor(() => expect(sent('CreateCartOrder')).toMatchObject([{ tokenizedCard: expect.anything() }]));
});

test('a saved card stays in the list until it has been deleted', async () => {
  await reachPayment();
  const deleteCard = async () => {
    await press(/^Excluir cartão: Visa/);
    await pressReady('Excluir');
  };
  const success = { message: 'Cartão excluído com sucesso', kind: 'success' };
  // Both kinds of failure show their message, and the next round can only press the same card
  // again if it's still in the list.
  for (const outcome of ['refuse', 'error'] as const) {
    sandbox.plan({ operation: 'RemoveConsumerCard', outcome, message: outcome });
    await deleteCard();
    await expectMessage(outcome, 'danger');
    expect(messages()).not.toContainEqual(success);
  }
  await deleteCard();
  await expectMessage(success.message, success.kind);
  // The search fails if several buttons match, so just one card is left, and it's the other one.
  expect(await screen.findByRole('button', { name: /^Excluir cartão/ })).toHaveAccessibleName(/Mastercard/);
});

test('a card that was cancelled during its validation neither replaces the next one nor has it saved', async () => {
  await reachPayment();
  await typeCard();
  await fireEvent.press(screen.getByTestId('select-saveCard'));
  // Two seconds leave time to go back while the validation is still running.
  sandbox.plan({ operation: 'ValidateCard', outcome: 'delay', ms: 2000 });
  await press('Avançar com este cartão');
  await screen.findByRole('button', { name: 'Avançar com este cartão', busy: true });
  await fireEvent.press(screen.getAllByTestId('backButton', { includeHiddenElements: true }).at(-1)!);

  await press('Cartão de Débito');
  await screen.findByRole('button', { name: 'Avançar com este cartão', busy: false });
  // The cancelled validation has ended by now, and its answer must not have stored the card.
  expect(sent('ValidateCard')).toHaveLength(1);
  expect(readCardRecords()).toEqual(noCard);

  // The form for a debit card has no box to untick.
  await type('Código de segurança do cartão', '987');
  await press('Avançar com este cartão');
  await waitForRoute('checkout_summary');
  // The tick that was set for the cancelled card must not be passed on to this one.
  expect(sent('ValidateCard').map(({ saveCard }) => saveCard)).toEqual([true, false]);
});

test('the failure to load the payment methods is gone as soon as they are fetched again', async () => {
  sandbox.plan({ operation: 'AllPaymentMethods', outcome: 'error' });
  await renderScreen('checkout_payment_method', { as: 'ana@example.com' });
  await screen.findByText('Tentar novamente');
  // The delay keeps the second fetch running while the next check looks at the screen, so the
  // error must be gone before any answer.
  sandbox.plan({ operation: 'AllPaymentMethods', outcome: 'delay', ms: 300 });
  await pressWithoutWaiting('Tentar novamente');
  expect(screen.queryByText('Tentar novamente')).toBeNull();
  await screen.findByText('Pix');
});

test('a summary whose cart failed to load offers a retry', async () => {
  // The summary is opened directly, without the steps before it, so the cart has to be filled in
  // the sandbox first.
  sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: { 5001: 2 } });
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await renderScreen('checkout_summary', { as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  await press('Tentar novamente');
  await screen.findByRole('button', { name: 'Finalizar compra', disabled: false });
});

test('the summary of a cart that another phone has ordered leads to the orders', async () => {
  // An empty cart is all that the order of another phone leaves behind. The button must still
  // work, since pressing it is what leads to the orders.
  sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: {} });
  await renderScreen('checkout_summary', { as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  await pressReady('Finalizar compra');
  await expectMessage(uncertainOutcome, 'warning');
  await waitForRoute('orders');
});

test('a summary that is reached again after a change of the cart shows the new total', async () => {
  await reachSummary();
  // Three steps back from the summary is the cart. Afterwards the summary is opened directly, so
  // it can't rely on the steps between to refresh the total.
  for (let step = 0; step < 3; step++) await goBack();
  await press(/^Aumentar/);
  await goTo('checkout_summary');
  await screen.findByText('R$ 85,37');
});

describe('when the session ends', () => {
  test('the typed card is cleared', async () => {
    await reachPayment();
    await press('Cartão de Crédito');
    const fields = {
      'Número do cartão': '5555 5555 5555 4444',
      'Nome impresso no cartão': 'ANA MOURA',
      'CPF do titular': '111.222.333-96',
    };
    for (const [field, text] of Object.entries(fields)) await type(field, text);
    // Proves that the fields do show their text, so that finding them empty after the login means
    // something.
    expect(screen.getByTestId('CPF do titular')).toHaveDisplayValue(fields['CPF do titular']);
    await endSession();
    await logInOnScreen('ana@example.com');
    await screen.findByTestId('CPF do titular');
    for (const field of Object.keys(fields)) expect(screen.getByTestId(field)).toHaveDisplayValue('');
  });

  test('the schedule step fetches nothing while another one covers it', async () => {
    await renderCart({ items: { 5001: 3 }, local: { deliveryType: 'DELIVERY', address: workAddress } });
    await pressReady('Avançar');
    await choose(/08:00 ~ 12:00/);
    await pressReady('Avançar');
    await waitForRoute('checkout_payment_method');
    await endSession();
    await waitForRoute('auth');
    await waitForIdle();
    // The schedule step stays mounted below the payment. Without a session its query would fail
    // and show an error for a screen that nobody sees.
    expect(sent('DeliverySchedule')).toHaveLength(1);
    expect(messages()).toEqual([]);
  });

  test('the order still goes to the chosen address', async () => {
    await renderCart({ items: { 5001: 3 }, local: { deliveryType: 'DELIVERY', address: workAddress } });
    await pressReady('Avançar');
    await choose(/08:00 ~ 12:00, R\$ 4,90/);
    await pressReady('Avançar');
    await press('Pix');
    await waitForRoute('checkout_summary');
    await endSession();
    await logInOnScreen('ana@example.com');
    await pressReady('Finalizar compra');
    await waitForRoute('pix');
    // Read from the back end, because the order's variables don't contain the delivery address.
    const [order] = sandbox.do({ action: 'readOrders' }) as { address: string }[];
    expect(order!.address).toContain(workAddress.street);
  });

  // After an expiry the same shopper still has to learn what became of the order. Another shopper
  // must not hear of it, and a logout ends the matter even for the same one.
  test.each([
    ['expiry', 'ana@example.com', 'orders'],
    ['expiry', 'heitor@example.com', 'checkout_summary'],
    ['logout', 'ana@example.com', 'checkout_summary'],
  ] as const)('by %s before the response to an order, %s returns to "%s"', async (end, username, route) => {
    sandbox.do({ action: 'fillCart', username, items: { 5001: 2 }, storeId: '9101' });
    await reachSummary();
    // The session has to end between the arrival of the order and its response, which is why the
    // response comes late and the test waits for the order first.
    sandbox.plan({ operation: 'CreateCartOrder', outcome: 'late', ms: 500 });
    await pressReady('Finalizar compra');
    await waitFor(() => expect(sent('CreateCartOrder')).toHaveLength(1));
    await endSession(end);
    await logInOnScreen(username);
    if (route === 'orders') await expectMessage(uncertainOutcome, 'warning');
    await waitForIdle();
    expect(currentRoute()?.name).toBe(route);
    if (route !== 'orders') expect(messages()).toEqual([]);
  });

  test('the next shopper neither learns of a refused card nor leaves the summary', async () => {
    const next = 'heitor@example.com';
    sandbox.do({ action: 'fillCart', username: next, items: { 5001: 2 }, storeId: '9101' });
    await orderWithRefusedCard({ outcome: 'delay', ms: 1500 });
    const operations = () => sandbox.log().map(({ operation }) => operation);
    // Waits until the cart fetch that follows the refusal has arrived. Its delayed answer is then
    // still on the way when the session ends.
    await waitFor(() => expect(operations().join(' ')).toMatch(/CreateCartOrder.* Cart\b/));
    await endSession('logout');
    await logInOnScreen(next);
    // Outlasts the delay of the cart, so the old shopper's message and navigation would have
    // happened by now.
    await new Promise((resolve) => setTimeout(resolve, 1500));
    expect(messages()).toEqual([]);
    expect(currentRoute()?.name).toBe('checkout_summary');
  });

  test('the remark is cleared, on the summary and for the order', async () => {
    await reachSummary();
    await writeRemark('Adicionar observação', 'Portão azul');
    await endSession();
    await logInOnScreen('ana@example.com');
    await screen.findByRole('button', { name: 'Adicionar observação' });
    expect(screen.queryByText('Portão azul')).toBeNull();
    await pressReady('Finalizar compra');
    await waitForRoute('pix');
    // The remark lived only in the app and was never sent, so there's nothing to clear in the back
    // end either.
    expect(sent('SaveCartRemarks')).toEqual([]);
  });
});
