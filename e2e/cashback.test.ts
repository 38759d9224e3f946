/*
 * Tests the cashback screen in a browser against the sandbox: what it opens with for different
 * shoppers, activating a part of the balance, and a history page that fails to load. The table
 * `statuses` generates one test per kind of shopper. The longer test follows the amount from the
 * input field to the club's home and back, while the last one counts requests in the sandbox's
 * log, as the screen alone wouldn't show needless repeats.
 */
import { button } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

const statuses = [
  { who: 'a guest', as: undefined, button: 'Entrar ou se cadastrar', tab: 'OFERTAS' },
  { who: 'a shopper without cashback', as: 'heitor@example.com', button: 'Ofertas que dão cashback', tab: 'OFERTAS' },
  { who: 'a shopper with active cashback', as: 'cantina@example.com', button: 'Desativar cashback', tab: 'HISTÓRICO' },
  { who: 'a shopper with locked cashback', as: 'gilda@example.com', button: 'Cashback bloqueado', tab: 'HISTÓRICO' },
];

// The name of the button is renamed here because `button` is also the imported helper, which the
// test calls.
for (const { who, as, button: name, tab } of statuses) {
  test(`the cashback screen opens with the right tab and button for ${who}`, async ({ page, sandbox }) => {
    await visit(page, sandbox, { side: 'in_place', as });
    await button(page, 'Cashback').press('Enter');
    await expect(page).toHaveURL('/cashback');
    await expect(page.getByRole('button', { name })).toBeVisible();
    await expect(page.getByRole('tab', { name: tab })).toHaveAttribute('aria-selected', 'true');
  });
}

test('part of the cashback is activated and deactivated again, and the home shows it', async ({ page, sandbox }) => {
  const open = () => button(page, 'Cashback').press('Enter');
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await open();
  await expect(page.getByText(/VÃO VENCER EM/)).toBeVisible();
  await expect(page.getByRole('heading', { name: /^20\d\d$/ }).first()).toBeVisible();
  await page.getByRole('tab', { name: 'A EXPIRAR' }).click();
  // A section further down counts as visible even while it's scrolled out of sight. Asking for the
  // viewport proves that the tab has brought it into view.
  await expect(page.getByText('Data de Expiração', { exact: true })).toBeInViewport();
  await page.getByRole('tab', { name: 'OFERTAS' }).click();
  await expect(page.getByRole('heading', { name: 'Ofertas com cashback' })).toBeInViewport();

  await button(page, 'Ativar cashback').click();
  await button(page, 'Alterar o valor a ser ativado').click();
  const amount = page.getByRole('textbox');
  const before = await amount.inputValue();
  await page.keyboard.press('Home');
  // The caret must return to the end even after Home, because digits enter from the right. It's
  // polled, as the caret may move a moment after the key.
  await expect.poll(() => amount.evaluate((field: HTMLInputElement) => field.selectionStart)).toBe(before.length);
  // Two more digits at the end make the amount a hundred times as large, which is more than can be
  // activated.
  await page.keyboard.type('00');
  await expect(page.getByRole('button', { name: 'Atualizar valor' })).toBeDisabled();
  await button(page, 'Cancelar').click();
  await expect(amount).toHaveValue(before);
  await expect(amount).not.toBeFocused();

  // The first digit replaces the old amount, and the others are typed one by one, so the
  // formatting runs in between: 0,01 becomes 12,34.
  await amount.fill('1');
  await page.keyboard.type('234');
  await button(page, 'Atualizar valor').click();
  await expect(page.getByText('Seu cashback foi ativado com sucesso!')).toBeVisible();
  await expect(page.getByRole('main').getByText('12,34', { exact: true })).toBeVisible();
  await page.goBack();
  // Screens below the current one can stay in the DOM, so hidden matches are left out. The locator
  // is evaluated anew at each use and therefore also serves for the check at the end.
  const amountOnHome = page.getByText(/12,34/).filter({ visible: true });
  await expect(page).toHaveURL('/club_home');
  await expect(amountOnHome).toHaveCount(1);

  await open();
  await button(page, 'Desativar cashback').click();
  await page.getByTestId('confirmInactivation').click();
  await expect(button(page, 'Ativar cashback')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/club_home');
  await expect(amountOnHome).toHaveCount(0);
});

test('a page of the history that fails to load is not requested again and again, but can be retried', async ({
  page,
  sandbox,
}) => {
  // The order counts: two requests are let through without delay before the failures begin. There
  // are enough failures to last through the repeated attempts below.
  sandbox.plan({ operation: 'CashbackHistory', outcome: 'delay', ms: 0, times: 2 });
  sandbox.plan({ operation: 'CashbackHistory', outcome: 'error', ms: 300, times: 100 });
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await button(page, 'Cashback').press('Enter');
  const retry = button(page, 'Tentar novamente');
  const requestCount = () =>
    sandbox.log().filter(({ operation, variables }) => operation === 'CashbackHistory' && variables.page === 2).length;
  let before = 0;
  // Reaching the end may request the page once more, but staying there mustn't.
  await expect(async () => {
    // The wheel scrolls whatever lies under the mouse, so the mouse is first moved onto the list.
    await page.getByText('Adquirido').last().hover();
    await page.mouse.wheel(0, 1000);
    await expect(retry).toBeInViewport({ timeout: 500 });
    before = requestCount();
    await page.mouse.wheel(0, 1000);
    // Longer than the 300 ms that a planned failure takes, so a repeated request would have been
    // logged by now. If one was, the whole block is tried again with a new count.
    await page.waitForTimeout(500);
    expect(requestCount()).toBe(before);
  }).toPass();
  await retry.click();
  // A press on the button sends exactly one request more.
  await expect.poll(requestCount).toBe(before + 1);
});
