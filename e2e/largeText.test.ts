/*
 * Simulates enlarged text with a very small viewport and checks that what matters stays readable:
 * lists keep some height, rows wrap, amounts and labels aren't cut. The tests open each screen as
 * a shopper would, then measure boxes or compare an element's scroll width with its visible width.
 * Some set a size of their own where the problem shows at another width.
 */
import type { Locator } from '@playwright/test';
import { productIds } from '../sandbox/data/products';
import { expect, test } from './test';
import { visit } from './visit';

// Browsers enlarge text by zooming the whole page, which makes its viewport smaller.
test.use({ viewport: { width: 240, height: 480 } });

/**
 * Checks visibility first, because `boundingBox()` gives null for a hidden element. The box is
 * measured only once, so the layout should be settled by then.
 */
const visibleBox = async (element: Locator) => {
  await expect(element).toBeInViewport();
  return (await element.boundingBox())!;
};

test('a fixed header leaves its list some room, and a row wraps before it squeezes its text', async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  // `press` focuses the button and sends the key, so unlike a click it doesn't depend on the
  // button's centre being free of other elements, which is hard to ensure on so small a page.
  const open = (name: string | RegExp) => page.getByRole('button', { name }).first().press('Enter');

  await open(/^Cupo(m|ns)/i);
  // The list has to keep at least 200 of the 480 pixels of height, whatever the header above it
  // takes.
  expect((await visibleBox(page.getByTestId('couponWallet'))).height).toBeGreaterThanOrEqual(200);
  await open('Ver condições');
  expect((await visibleBox(page.getByText(/^Ativado/).last())).width).toBeGreaterThan(60);
  expect((await visibleBox(page.getByRole('button', { name: 'Desativar cupom' }))).height).toBe(40);
  // Once out of the conditions and once out of the coupons, back to the home screen with the next
  // button.
  await page.goBack();
  await page.goBack();

  await open('Economizômetro');
  const paid = page
    .getByTestId('clubEconomizerList')
    .getByText(/^R\$ \d/)
    .first();
  // A height below 30 means the amount still fits on one line; squeezed, it would break and grow
  // taller.
  expect((await visibleBox(paid)).height).toBeLessThan(30);
});

test("the points history shortens a store's name, but no amount", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 180, height: 480 });
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com', local: { tutorialPointsDone: true } });
  await page.getByRole('button', { name: 'Pontos', exact: true }).press('Enter');
  await page.getByRole('button', { name: 'HISTÓRICO DE PONTUAÇÃO' }).press('Enter');
  await page
    .getByRole('button', { name: /^Compra \d/ })
    .first()
    .press('Enter');
  // Text is cut when its content is wider than its box: 150 in a box of 120, for example.
  // `evaluate` insists on a single match, so the filter also keeps hidden copies of the line from
  // making it fail.
  const isCut = (text: RegExp) =>
    page
      .getByText(text)
      .filter({ visible: true })
      .evaluate((line) => line.scrollWidth > line.clientWidth);
  // The name has to be cut at this width; otherwise the next check wouldn't show that the amount
  // is spared when space runs out.
  expect(await isCut(/^Loja: /)).toBe(true);
  expect(await isCut(/^Total da compra: /)).toBe(false);
});

test('the login prompt shows both of its buttons', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce' });
  await page.getByRole('button', { name: /^Retirar em/ }).press('Enter');
  // A ratio of 1 asks for the whole button: one that is partly outside the viewport fails.
  for (const name of ['Cancelar', 'Confirmar'])
    await expect(page.getByRole('button', { name })).toBeInViewport({ ratio: 1 });
});

test('the labels of an order’s products stay whole', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 330, height: 700 });
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com' });
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByTestId('drawer_orders').click();
  await page.getByText('Ver detalhes da compra').first().click();
  const label = page.getByText('Quantidade', { exact: true }).first();
  await label.scrollIntoViewIfNeeded();
  expect((await visibleBox(label)).height).toBeLessThan(30);
});

test('a weight in the cart is not cut, and its subtotal goes below it if there is too little room', async ({
  page,
  sandbox,
}) => {
  // Filled before the visit, so the cart already holds the weight when the shopper logs in.
  sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: { [productIds.weighed]: 2.625 } });
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  await page.getByTestId('homeSearch').press('Enter');
  await page.getByRole('textbox', { name: 'Buscar' }).fill('Banana-prata');
  await page.keyboard.press('Enter');
  await page.getByTestId('productList').getByTestId(`productItem${productIds.weighed}`).press('Enter');

  const subtotal = page.getByTestId('productSubtotal');
  await expect(subtotal).toBeVisible();
  // The list beneath also shows it.
  const weight = page.getByText('2.625', { exact: true }).last();
  // The same screen is measured at both widths without reopening it: at 240 the subtotal has to
  // move below the weight, at 360 it has to stay beside it.
  for (const [width, isBelow] of [
    [240, true],
    [360, false],
  ] as const) {
    await page.setViewportSize({ width, height: 480 });
    // Polled, since the layout may still be adapting to the new size. A difference of 0 means that
    // no digit is cut.
    await expect.poll(() => weight.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
    const { y, height } = (await weight.boundingBox())!;
    // Below means that the subtotal starts under the weight's bottom edge: for a weight at y 300
    // with height 20, it has to start after 320.
    expect((await subtotal.boundingBox())!.y > y + height).toBe(isBelow);
  }
});
