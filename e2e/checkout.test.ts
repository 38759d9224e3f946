/*
 * Buys in a browser against the sandbox, from the cart through schedule and payment to the order,
 * and also covers polling, an unconfirmed address and a lost response. `openCart` fills the cart
 * in the sandbox before it loads the page, `schedulePickUp` goes on to the payment, and `advance`
 * takes a single step. Purchases are judged from both ends: `sent` gives what the app requested,
 * `orders` what the sandbox recorded. Recorded amounts are whole centavos, so R$ 89,80 is 8980,
 * and the tests rely on the newest order coming first.
 */
import type { Page } from '@playwright/test';
import { ids, peopleState } from '../sandbox/data/people';
import type { Sandbox } from '../sandbox/sandbox';
import { button, field } from './controls';
import { testByPointerAndKeyboard } from './user';
import { expect, test } from './test';
import { visit } from './visit';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

const as = 'ana@example.com';
/**
 * Taken from the sandbox's own data, so that the address given to the page is one that the sandbox
 * knows for Ana.
 */
const homeAddress = peopleState().people.find(({ id }) => id === ids.ana)!.addresses[0];
/**
 * One pack costs R$ 27,90, the base of the sums below.
 */
const rice = '5001';

/**
 * Screens below the current one can stay in the DOM and show the same amount, so hidden matches
 * are left out.
 */
const visibleText = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const orders = (sandbox: Sandbox) => sandbox.do({ action: 'readOrders' }) as { id: string; total: number }[];
/**
 * Returns the variables of the requests with this name, in the order of the log. The test with two
 * orders relies on that order to tell them apart.
 */
const sent = (sandbox: Sandbox, name: string) =>
  sandbox.log().flatMap(({ operation, variables }) => (operation === name ? [variables] : []));

async function openCart(page: Page, sandbox: Sandbox, deliveryType: string, store = '101') {
  // The sandbox's id of a store has a 9 before the number that `visit` takes: 101 becomes 9101.
  // The cart is filled before the visit, so that the page finds it when it loads.
  sandbox.do({ action: 'fillCart', username: as, items: { [rice]: 1 }, storeId: `9${store}` });
  const address = { ...homeAddress, __typename: 'ConsumerAddress' };
  await visit(page, sandbox, { side: 'ecommerce', as, store, local: { deliveryType, address } });
  // Ana hasn't reviewed her last order at this store, so the shop's home asks her to.
  if (store === '102') await button(page, 'Fechar').click();
  await page.getByTestId('floatCart').click();
}

async function advance(page: Page, to: string) {
  const next = button(page, 'Avançar');
  // While the button is busy, a click could be lost. The check of the URL after the click then
  // waits for the step to finish, so callers can go on at once.
  await expect(next).not.toHaveAttribute('aria-busy', 'true');
  await next.click();
  await expect(page).toHaveURL(to);
}

async function schedulePickUp(page: Page) {
  await advance(page, '/checkout');
  // The `$` selects a time slot without a price, because a paid one goes on with its price after
  // the time, as in '08:00 ~ 12:00, R$ 4,90'. Several days can offer the same slot, hence `first`.
  await page
    .getByRole('radio', { name: /08:00 ~ 12:00$/ })
    .first()
    .click();
  await button(page, 'Avançar').scrollIntoViewIfNeeded();
  await expect(button(page, /^Continuar/)).toHaveCount(0);
  await advance(page, '/checkout_payment_method');
}

async function typeCard(page: Page, number: string) {
  // The keys are the labels of the fields. Dates are typed as digits alone: 1240 is December 2040.
  // The CPF has valid check digits, so a form that verifies them accepts it.
  const fields = {
    'Número do cartão': number,
    'Nome impresso no cartão': 'Ana Moura',
    'Validade do cartão': '1240',
    'Código de segurança do cartão': '987',
    'CPF do titular': '11122233396',
    'Data de nascimento do titular': '17041988',
  };
  for (const [name, text] of Object.entries(fields)) await field(page, name).fill(text);
}

test('a delivery paid in cash costs the same from the schedule to the order', async ({ page, sandbox }) => {
  test.slow();
  await openCart(page, sandbox, 'DELIVERY');
  // The minimum for a delivery is R$ 50,00, and one pack costs 27,90, which leaves 22,10.
  await expect(page.getByText('Faltam somente R$ 22,10')).toBeVisible();
  await expect(button(page, 'Avançar')).toBeDisabled();

  const plus = page.getByTestId('cartItem').getByRole('button', { name: /^Aumentar/ });
  await plus.click();
  await plus.click();
  // Three packs cost 83,70. That's above the minimum, so shipping now has a price, and 16,30 short
  // of the next step at 100,00.
  await expect(visibleText(page, 'R$ 7,90')).toBeVisible();
  await expect(page.getByText('Faltam R$ 16,30 para você ganhar')).toBeVisible();

  await button(page, /^Opções de Arroz/).click();
  await page.getByText('Adicionar observação').click();
  await page.getByTestId('remarkInput').fill('Pacote sem furos');
  await button(page, 'Salvar').click();
  await button(page, /^Na falta do item/).click();
  await page.getByTestId('similar').click();
  await button(page, /^Cupom de desconto/).click();
  await page.getByTestId('couponInput').fill('NATAL');
  await button(page, 'Aplicar cupom').click();
  await expect(page.getByText('Este cupom já venceu.')).toBeVisible();
  // The expired coupon must not block a second try. This one takes ten per cent off: 8,37 of
  // 83,70.
  await page.getByTestId('couponInput').fill('DEZ');
  await button(page, 'Aplicar cupom').click();
  await expect(page.getByText('Valor do Desconto: R$ 8,37')).toBeVisible();

  await advance(page, '/checkout');
  await page.getByRole('radio', { name: /^Entrega expressa/ }).click();
  await page.getByRole('radio', { name: /09:00 ~ 10:00/ }).click();
  // A time chosen for the express delivery mustn't carry over to the scheduled one, so the button
  // is disabled until a new slot is selected.
  await page.getByRole('radio', { name: /^Entrega agendada/ }).click();
  await expect(button(page, 'Avançar')).toBeDisabled();
  await page.getByRole('radio', { name: /08:00 ~ 12:00, R\$ 4,90/ }).click();
  await button(page, /^Nome:/).click();
  await page.getByTestId('receiverNameInput').fill('Seu Zé');
  await button(page, 'Salvar').click();
  // 83,70 + 1,67 of service + 7,90 of shipping + 4,90 for the time slot − 8,37
  await expect(visibleText(page, 'R$ 89,80').first()).toBeVisible();

  await advance(page, '/checkout_payment_method');
  await page.getByRole('radio', { name: 'Pagar na entrega' }).click();
  await button(page, 'Dinheiro').click();
  // The input takes centavos: this is R$ 100,00, which covers the total.
  await page.getByTestId('changePaymentInput').fill('10000');
  await button(page, 'Confirmar').click();
  await expect(page).toHaveURL('/checkout_summary');
  await expect(visibleText(page, 'R$ 89,80')).toBeVisible();
  // The double click stands for an impatient shopper. It must lead to a single request, which is
  // checked below.
  await button(page, 'Finalizar compra').dblclick();

  await expect(page).toHaveURL(/order_details/);
  expect(sent(sandbox, 'CreateCartOrder')).toHaveLength(1);
  expect(orders(sandbox)[0]).toMatchObject({
    total: 8980,
    receiverName: 'Seu Zé',
    offline: { payment: 'Dinheiro', change: 10000 },
    lines: [{ quantity: 3, remarks: 'Pacote sem furos', acceptSimilar: true }],
  });
  // Back skips the steps of the checkout, so a finished purchase can't be entered again.
  await page.goBack();
  await expect(page).toHaveURL('/home');
});

test('a store that delivers by region asks for one, and has no table of shipping prices', async ({ page, sandbox }) => {
  await openCart(page, sandbox, 'DELIVERY', '102');
  await page
    .getByTestId('cartItem')
    .getByRole('button', { name: /^Aumentar/ })
    .click();
  await expect(page.getByText('Fretes disponíveis:')).toHaveCount(0);
  // The URL stays the same because the region is asked for in a dialog on top of the cart.
  await advance(page, '/cart');
  await expect(page.getByRole('radio', { name: /^Bosque dos Sabiás/ })).toBeDisabled();
  // Back closes just the dialog. The cart stays open, and the next `advance` asks for the region
  // again.
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await advance(page, '/cart');
  await page.getByRole('radio', { name: /^Jardim das Acácias/ }).click();
  await button(page, 'Continuar').click();
  await expect(page).toHaveURL('/checkout');
});

test('a card is refused; another is accepted, saved and used for the next order', async ({ page, sandbox }) => {
  test.slow();
  await openCart(page, sandbox, 'PICK_UP');
  await schedulePickUp(page);
  await button(page, 'Cartão de Crédito').click();
  // The sandbox refuses this number, and the form must stay open with what was typed.
  await typeCard(page, '4000000000000002');
  await button(page, /^Parcelas/).click();
  await page.getByRole('radio', { name: '3x sem juros' }).click();
  await page.getByTestId('select-saveCard').click();
  await button(page, 'Avançar com este cartão').click();
  await expect(page.getByText(/^O banco recusou/)).toBeVisible();

  // Just the number is typed again, so the other fields, the three instalments and the wish to
  // save the card must survive the refusal. The spaces are those of a pasted number, with one too
  // many at the end.
  await field(page, 'Número do cartão').fill('5555 5555 5555 4444 ');
  await button(page, 'Avançar com este cartão').click();
  await expect(page).toHaveURL('/checkout_summary');
  // 27,90 + 0,56 of service + 2,79 reserved on the card
  await expect(visibleText(page, 'R$ 31,25')).toBeVisible();
  await button(page, 'Finalizar compra').click();
  await expect(page).toHaveURL(/order_details/);
  expect(orders(sandbox)[0]).toMatchObject({ total: 3125, online: { lastDigits: '4444' } });
  // Neither storage may hold the number, with or without a space, or the field of the security
  // code.
  expect(await page.evaluate('JSON.stringify([localStorage, sessionStorage])')).not.toMatch(/5555 ?5555|securityCode/);

  sandbox.do({ action: 'fillCart', username: as, items: { [rice]: 2 } });
  // This loads the page anew, so nothing of the typed card is left in memory and the saved one has
  // to come from the server.
  await page.goto('/home');
  await page.getByTestId('floatCart').click();
  await schedulePickUp(page);
  await button(page, /^Mastercard.*4444/).click();
  // A saved card still asks for its security code.
  await page.getByTestId('cardFormCvvInput').fill('987');
  await button(page, 'Avançar').click();
  await button(page, 'Finalizar compra').click();
  await expect(page).toHaveURL(/order_details/);
  const [typed, saved] = sent(sandbox, 'CreateCartOrder');
  // The first order carries the three instalments and no token, as its card was typed. The second
  // one must go without a `card`, because it pays with the saved one.
  expect([typed!.installments, typed!.tokenizedCard, saved!.card]).toEqual([3, undefined, undefined]);
  expect(orders(sandbox)[0]).toMatchObject({ online: { lastDigits: '4444' }, lines: [{ quantity: 2 }] });
});

testByPointerAndKeyboard('a saved card pays in installments', async ({ page, sandbox, user }) => {
  await openCart(page, sandbox, 'PICK_UP');
  await user.press(page.getByTestId('cartItem').getByRole('button', { name: /^Aumentar/ }));
  await user.press(button(page, 'Avançar'));
  await user.press(page.getByRole('radio', { name: /08:00 ~ 12:00$/ }).first());
  await user.press(button(page, 'Avançar'));
  await user.press(button(page, /^Visa/));
  await user.type(page.getByTestId('cardFormCvvInput'), '987');
  await user.press(button(page, /^Parcelas/));
  await user.press(page.getByRole('radio', { name: '2x sem juros' }));
  await user.press(button(page, 'Avançar'));
  // The box starts out ticked, so this press declines the reservation.
  await user.press(page.getByRole('checkbox', { name: /^Permitir reserva/ }));
  await user.press(button(page, 'Finalizar compra'));
  await expect(page).toHaveURL(/order_details/);
  expect(sent(sandbox, 'CreateCartOrder')).toMatchObject([{ installments: 2, paymentReservation: false }]);
  // Two packs are 55,80, and the service of two per cent adds 1,12. Without the reservation
  // nothing more is added, which gives 56,92.
  expect(orders(sandbox)[0]!.total).toBe(5692);
});

test('paying by Pix leads to the code, and Back from there to the order and the shop', async ({ page, sandbox }) => {
  await openCart(page, sandbox, 'PICK_UP');
  await schedulePickUp(page);
  await button(page, 'Pix').click();
  await button(page, 'Finalizar compra').click();
  await expect(page).toHaveURL(/\/pix/);
  expect(orders(sandbox)[0]).toMatchObject({ online: { payment: 'PIX' } });
  await expect(page.getByTestId('pixCode')).toBeVisible();
  // The checkout has left the history: the first Back shows the order, the second one the shop.
  for (const url of ['/order_details', '/home']) {
    await page.goBack();
    await expect(page).toHaveURL(url);
  }
});

test("a debit card leads to the bank's page and to the order", async ({ page, sandbox, context }) => {
  test.slow();
  await openCart(page, sandbox, 'PICK_UP');
  await schedulePickUp(page);
  await button(page, 'Cartão de Débito').click();
  await typeCard(page, '5555555555554444');
  await button(page, 'Avançar com este cartão').click();
  // The wait begins before the click, as the new page may open during it. It's only awaited
  // afterwards, or the click would never come.
  const bankPage = context.waitForEvent('page');
  await button(page, 'Finalizar compra').click();

  await expect(await bankPage).toHaveURL(new RegExp(orders(sandbox)[0]!.id));
  await expect(page).toHaveURL(/order_details/);
  // A debit card pays at once, so there is one instalment and no reservation, although the shopper
  // was asked about neither.
  expect(sent(sandbox, 'CreateCartOrder')).toMatchObject([{ installments: 1, paymentReservation: false }]);
});

test('the delivery types are polled every three minutes, also after a failure', async ({ page, sandbox }) => {
  // Installed before the visit, so that the app's polling runs on this clock.
  await page.clock.install();
  sandbox.do({ action: 'fillCart', username: as, items: { [rice]: 1 } });
  await visit(page, sandbox, { side: 'ecommerce', as, local: { deliveryType: 'PICK_UP' } });
  const requestCount = () => sent(sandbox, 'CartDeliveryTypes').length;
  const waitForPoll = async () => {
    // Starts to listen before the clock moves, or a quick response could be missed.
    const nextResponse = page.waitForResponse((response) =>
      Boolean(response.request().postData()?.includes('CartDeliveryTypes')),
    );
    const before = requestCount();
    // The next poll is only scheduled once the previous response has been read.
    await expect.poll(() => page.clock.fastForward('03:00').then(requestCount)).toBeGreaterThan(before);
    // The response must have arrived before the caller changes the sandbox, so that the change
    // counts for the next poll and not for this one.
    await nextResponse;
  };
  await expect.poll(requestCount).toBe(1);
  await page.clock.fastForward('02:00');
  await page.getByTestId('floatCart').waitFor();
  // After two of the three minutes there is still just the request from the start.
  expect(requestCount()).toBe(1);

  sandbox.plan({ operation: 'CartDeliveryTypes', outcome: 'error' });
  await waitForPoll();
  const deliveryTypes = [{ deliveryType: 'DELIVERY', minPrice: 0, deliversAddress: true }];
  sandbox.do({ action: 'setDeliveryTypes', deliveryTypes });
  // This poll comes after a failed one and so proves that polling goes on. It no longer offers the
  // pick-up that the shopper had chosen, which the app must notice and remember.
  await waitForPoll();
  await page.waitForFunction('localStorage.deliveryModeChangeRequired');
  await page.getByTestId('floatCart').click();
  // The cart can't open with a delivery type that's gone, so the shopper is sent to choose
  // another.
  await expect(page).toHaveURL(/delivery_mode/);
});

test('an address without a pin is shown on the map until its pin is confirmed', async ({ page, sandbox }) => {
  test.slow();
  // Heitor's second address, whose pin hasn't been confirmed yet.
  const unpinned = peopleState().people.find(({ id }) => id === ids.heitor)!.addresses[1];
  const local = { deliveryType: 'DELIVERY', address: { ...unpinned, __typename: 'ConsumerAddress' } };
  const setInRange = (deliversAddress: boolean) =>
    sandbox.do({
      action: 'setDeliveryTypes',
      deliveryTypes: [{ deliveryType: 'DELIVERY', minPrice: 0, deliversAddress }],
    });
  sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
  // With the address out of range and the filter by location on, the app has to ask for the pin.
  setInRange(false);
  await visit(page, sandbox, { side: 'ecommerce', as: 'heitor@example.com', store: '103', local });
  await button(page, 'Confirmar endereço').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  await expect(page.getByText(/sem a confirmação da localização/)).toBeVisible();

  // Closing the map doesn't settle the matter: after a reload the app asks again.
  await page.reload();
  await button(page, 'Confirmar endereço').waitFor();
  // Must come before the confirmation, because the app then asks again whether the store delivers
  // there and has to get the new answer.
  setInRange(true);
  await button(page, 'Confirmar endereço').click();
  await page.waitForFunction('!localStorage.deliveryModeChangeRequired');
  await expect(button(page, 'Confirmar endereço')).toHaveCount(0);
  expect(sent(sandbox, 'UpdateConsumerAddress')).toHaveLength(1);
});

for (const outcome of ['cut', 'drop'] as const) {
  test(`an order whose response is lost (${outcome}) isn't placed twice`, async ({ page, sandbox }) => {
    // Earlier orders may exist, so the test compares counts and doesn't expect a single one.
    const before = orders(sandbox).length;
    await openCart(page, sandbox, 'PICK_UP');
    await schedulePickUp(page);
    await button(page, 'Pix').click();
    // Planned right before the last click. Either outcome lets the sandbox record the order but
    // keeps the answer from the app.
    sandbox.plan({ operation: 'CreateCartOrder', outcome });
    await button(page, 'Finalizar compra').click();

    // Without the answer the app doesn't know the order's id, so it shows the list of orders,
    // where the shopper can see whether it was placed.
    await expect(page).toHaveURL('/orders');
    await expect(page.getByText(/Confira em seus pedidos/)).toBeVisible();
    // Exactly one more: the order was recorded, and the app didn't send it a second time.
    expect(orders(sandbox)).toHaveLength(before + 1);
    await page.goBack();
    await expect(page).toHaveURL('/home');
  });
}
