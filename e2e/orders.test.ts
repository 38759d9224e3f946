/*
 * Covers the life of an order after and around its purchase: history, statuses, cancellation,
 * reordering, reviews and payment by Pix. Most tests start as Ana, open the history from the menu
 * and scroll to an order by its number. The sandbox changes orders behind the app's back, and its
 * log shows which requests the app made. The two Pix tests differ in their clock: one moves time
 * forward by hand, the other waits for the app's real polling.
 */
import type { Page } from '@playwright/test';
import { button } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

const ana = { side: 'ecommerce', as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } } as const;
/**
 * Screens can hold hidden copies of a text, so the first visible one counts. The exact option
 * applies to strings; a regular expression is used as it is.
 */
const expectVisible = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text, { exact: true }).filter({ visible: true }).first()).toBeVisible();

/**
 * Waiting for the active order makes sure that the history has loaded before a test looks for
 * rows.
 */
async function openHistory(page: Page) {
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByTestId('drawer_orders').click();
  await expect(page.getByTestId('activeOrder')).toBeVisible();
}

/** Scrolls down the history until the order's row has loaded and rendered, and opens it. */
async function openOrder(page: Page, id: string) {
  const row = page.getByTestId(`orderHistoryOpen_${id}`);
  // The wheel scrolls whatever lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(195, 500);
  // Rows are loaded while scrolling, so each try scrolls by 500 pixels only if the row is still
  // missing and then gives it 200 ms. Without the check, a row already there could be scrolled
  // away again.
  await expect(async () => {
    if (!(await row.count())) await page.mouse.wheel(0, 500);
    await expect(row).toBeAttached({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await row.click();
  await expect(page).toHaveURL('/order_details');
}

test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('the history loads page by page, and an order shows each status for delivery and pickup', async ({
  page,
  sandbox,
}) => {
  test.slow();
  await visit(page, sandbox, ana);
  await openHistory(page);
  await expect(page.getByTestId('activeOrder')).toContainText('#5825');

  // The first text is for delivery, the second for pickup; a single one serves both. PACKED gives
  // 'SEPARADO' or 'PRONTO PARA RETIRADA', while DENIED gives 'RECUSADO' for either.
  const statuses = {
    UNDER_ANALYSIS: ['EM ANÁLISE'],
    DENIED: ['RECUSADO'],
    AWAITING_PAYMENT: ['PAGAMENTO PENDENTE'],
    AWAITING_SEPARATION: ['AGUARDANDO SEPARAÇÃO'],
    CANCELED: ['CANCELADO'],
    DELIVERED: ['COMPRA FINALIZADA'],
    IN_SEPARATION: ['EM SEPARAÇÃO'],
    OUT_FOR_DELIVERY: ['EM ROTA DE ENTREGA', 'PRONTO PARA RETIRADA'],
    PACKED: ['SEPARADO', 'PRONTO PARA RETIRADA'],
    REFUNDED: ['DEVOLVIDO'],
  };
  // Ten statuses for two orders make twenty rounds, with 5824 as the delivery and 5823 as the
  // pickup.
  for (const [status, [delivery, pickup = delivery]] of Object.entries(statuses))
    for (const [orderId, text, addressLabel] of [
      ['5824', delivery!, 'Endereço de entrega:'],
      ['5823', pickup!, 'Retirada em:'],
    ] as const) {
      // The status changes before the order is opened, so its details must be read from the back
      // end and not from the row loaded earlier.
      sandbox.do({ action: 'moveOrder', orderId, status });
      await openOrder(page, orderId);
      await expect(page.getByTestId('orderStatus')).toHaveText(text);
      await expectVisible(page, addressLabel);
      await button(page, 'Voltar').click();
    }

  await openOrder(page, '5801');
  const pages = sandbox.log().flatMap(({ operation, variables }) => (operation === 'Orders' ? [variables.page] : []));
  // Despite twenty trips to the details and back, each page was requested once and in order, so
  // returning to the history doesn't load it again.
  expect(pages).toEqual([1, 2, 3]);
});

test('an order is cancelled with a reason, and another is reordered after its changes are confirmed', async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, ana);
  await openHistory(page);
  await openOrder(page, '5821');
  await button(page, 'Solicitar cancelamento').click();
  await page.getByRole('textbox', { name: 'Motivo do cancelamento' }).fill('Vou viajar');
  await button(page, 'Enviar').click();
  await expectVisible(page, 'Solicitação de cancelamento do pedido 5821 enviada!');
  await expect(page).toHaveURL('/home');

  // Sending the cancellation ended on the shop's home, so the history has to be opened anew. The
  // reason must now be part of the order.
  await openHistory(page);
  await openOrder(page, '5821');
  await expectVisible(page, 'Vou viajar');
  await button(page, 'Voltar').click();

  await openOrder(page, '5819');
  await expectVisible(page, 'Cartão de crédito **** 4321');
  await page.getByTestId('rebuy_buton').click();
  await button(page, 'Sim').click();
  // This second confirmation accepts what has changed since the order was made.
  await button(page, 'Continuar').click();
  await expectVisible(page, 'A compra 5819 foi adicionada com sucesso ao seu carrinho!');
  await expect(page).toHaveURL('/order_details');
});

test('a delivered order is rated by dragging across the stars', async ({ page, sandbox }) => {
  await visit(page, sandbox, ana);
  await openHistory(page);
  await openOrder(page, '5819');
  await button(page, 'Avalie o pedido').click();
  // The drag starts with the pointer on the first star, before the button goes down.
  await page.getByRole('radio', { name: 'Nota 1 de 5' }).hover();
  await page.mouse.down();
  const fourth = page.getByRole('radio', { name: 'Nota 4 de 5' });
  // Gives the fourth star's place on the page: with x = 200 and width = 40, the pointer goes to
  // 220, its middle. The eight steps produce moves in between, as a real drag does.
  const { x, y, width } = (await fourth.boundingBox())!;
  await page.mouse.move(x + width / 2, y + 20, { steps: 8 });
  await page.mouse.up();
  await expect(fourth).toBeChecked();

  await page.getByRole('textbox').fill('Chegou cedo');
  await button(page, 'Enviar').click();
  await expectVisible(page, '"Chegou cedo"');
  await expect(page.getByRole('img', { name: 'Nota 4 de 5' })).toBeVisible();
});

test("the shop's home asks for the review of the last order", async ({ page, sandbox }) => {
  // Adds the prompt to Ana's usual settings without changing the shared object.
  await visit(page, sandbox, { ...ana, reviewPrompt: true });
  await expectVisible(page, 'Avalie seu último pedido');
  await page.getByRole('radio', { name: 'Nota 5 de 5' }).click();
  await button(page, 'Enviar').click();
  await expectVisible(page, 'Pedido avaliado com sucesso');
  await expect(page).toHaveURL('/home');
});

test('the Pix screen reports a missing payment, survives a failed poll and closes when the time is up', async ({
  page,
  sandbox,
}) => {
  // Installed before the visit so that the screen's polling timer runs on this clock.
  await page.clock.install();
  await visit(page, sandbox, ana);
  await openHistory(page);
  await button(page, 'Pagar com Pix').click();
  await expect(page.getByTestId('pixCode')).toContainText('br.gov.bcb.pix');
  await button(page, 'Paguei com Pix').click();
  await expectVisible(page, 'Pagamento ainda não identificado, aguarde mais alguns instantes');

  const requestCount = () => sandbox.log().filter(({ operation }) => operation === 'OrderDetails').length;
  // Reads the count before moving the clock. fastForward fires a due timer at most once, so ten
  // seconds must add exactly one request; a second one would fail the check.
  const waitForPoll = async () => {
    const before = requestCount();
    await page.clock.fastForward(10_000);
    await expect.poll(requestCount).toBe(before + 1);
  };
  // Makes the next poll fail. The button must come out of its busy state and the code must stay,
  // so the shopper can still pay.
  sandbox.plan({ operation: 'OrderDetails', outcome: 'error' });
  await waitForPoll();
  await expect(button(page, 'Paguei com Pix')).toHaveAttribute('aria-busy', 'false');
  await expect(page.getByTestId('pixCode')).toContainText('br.gov.bcb.pix');

  // The next poll finds the order cancelled, closes the screen with a message, and the row in the
  // history shows the new status too.
  sandbox.do({ action: 'moveOrder', orderId: '5825', status: 'CANCELED' });
  await waitForPoll();
  await expectVisible(page, 'Tempo para pagamento expirado, este pedido foi cancelado.');
  await expect(page.getByTestId('orderHistoryOpen_5825')).toContainText('CANCELADO');
});

test('an order paid by Pix leads from its code to its details and back to the shop', async ({ page, sandbox }) => {
  test.slow();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  sandbox.do({ action: 'fillCart', username: ana.as, items: { 5001: 2 }, storeId: '9101' });
  await visit(page, sandbox, ana);
  // Waits until the button is no longer busy before clicking. The address then confirms that the
  // next screen has opened, as both screens have a button with this name.
  const advance = async (to: string) => {
    await expect(button(page, 'Avançar')).not.toHaveAttribute('aria-busy', 'true');
    await button(page, 'Avançar').click();
    await expect(page).toHaveURL(to);
  };
  await page.getByTestId('floatCart').click();
  await advance('/checkout');
  // The pattern ends right after the time, so a slot whose name goes on with a price, such as
  // "08:00 ~ 12:00, R$ 4,90", doesn't match.
  await page
    .getByRole('radio', { name: /08:00 ~ 12:00$/ })
    .first()
    .click();
  await advance('/checkout_payment_method');
  await button(page, 'Pix').click();
  await button(page, 'Finalizar compra').click();

  await button(page, 'Copiar código').click();
  await expect(button(page, 'Código Pix copiado')).toBeVisible();
  // Checks the code's form from its first to its last characters, but not the amount.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^000201.*6304[\dA-F]{4}$/);
  sandbox.do({ action: 'payOrder' });
  // The screen notices the payment by itself, at its next poll.
  await expect(page.getByTestId('orderStatus')).toHaveText('AGUARDANDO SEPARAÇÃO');
  // Back from the paid order leads to the shop's home and not to the payment screen.
  await button(page, 'Voltar').click();
  await expect(page).toHaveURL('/home');
});
