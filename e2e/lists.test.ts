/*
 * Drives the shopping lists through the browser, first on the club side and then in the online
 * shop. Small helpers open the lists from the "Mais" tab, pick an entry from a row's options and
 * save a name, and both tests build on them. The club test judges by the page alone, while the
 * online one also reads the sandbox's request log. Steps run in a strict order, because later
 * counts and ticks depend on the items added, removed and ticked before.
 */
import type { Page } from '@playwright/test';
import { button } from './controls';
import { expect, test } from './test';
import { flagIds, visit } from './visit';

async function openLists(page: Page) {
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByTestId('drawer_shopping_lists').click();
}

/**
 * The row's text goes into the pattern unescaped and anchored at the start only, so it works as a
 * prefix: 'Arroz' also finds a label that goes on after that word. Two rows with the same
 * beginning would make the click fail as ambiguous.
 */
async function chooseOption(page: Page, row: string, option: string) {
  await button(page, new RegExp(`^Mais opções: ${row}`)).click();
  await page.getByText(option, { exact: true }).click();
}

/**
 * Serves both creating and renaming, since fill replaces whatever name the field holds. Waiting
 * for a button that starts with the new name keeps the next step from running before the list is
 * saved.
 */
async function saveName(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Nome da lista' }).fill(text);
  await page.getByTestId('saveShoppingListName').click();
  await expect(button(page, new RegExp(`^${text}`))).toBeVisible();
}

test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('items are added to a club list, ticked and removed', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', flag: flagIds.emporium, as: 'bruno@example.com' });
  await openLists(page);
  await button(page, 'Criar uma nova lista').click();
  await saveName(page, 'Feira');
  await button(page, /^Feira/).click();

  await button(page, 'Adicionar item').click();
  await expect(page.getByRole('textbox')).toBeFocused();
  // The keys go to whatever has the focus, so this works only while the field keeps the focus and
  // empties itself after Enter.
  for (const item of ['maçã', 'ovos']) {
    await page.keyboard.type(item);
    await page.keyboard.press('Enter');
  }
  // No Enter follows this word, yet the list must end up with it: maçã, ovos and café make three,
  // and removing MAÇÃ leaves the two expected below.
  await page.keyboard.type('café');
  await page.getByRole('checkbox', { name: 'OVOS' }).click();
  await button(page, 'Remover MAÇÃ').click();
  await button(page, 'Voltar').click();

  await expect(button(page, /^Feira/)).toContainText('itens: 2');
  await button(page, /^Feira/).click();
  await expect(page.getByRole('checkbox')).toHaveText(['OVOS', 'CAFÉ']);
  await expect(page.getByRole('checkbox', { name: 'OVOS' })).toBeChecked();
});

test('an online list is filled from a product and the cart, ticked, added to the cart and deleted', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const as = 'bruno@example.com';
  // Reads the log afresh at every call, which lets it be polled.
  const sent = (name: string) => sandbox.log().filter(({ operation }) => operation === name);
  sandbox.do({ action: 'fillCart', username: as, items: { 5001: 2, 5007: 1 }, storeId: '9101' });
  await visit(page, sandbox, { side: 'ecommerce', as, local: { deliveryType: 'PICK_UP' } });
  // The log keeps growing during the test, so requestCount is a running total: 1 after the
  // product, 2 after the cart.
  const saveInList = async (requestCount: number) => {
    await page.getByRole('checkbox', { name: 'Semana' }).click();
    await page.getByTestId('saveShoppingLists').click();
    await expect.poll(() => sent('SyncItemToShoppingLists')).toHaveLength(requestCount);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };

  await openLists(page);
  await expect(page.getByText('Bem vindo a lista de compra')).toBeVisible();
  await button(page, 'Criar uma nova lista').click();
  await saveName(page, 'Rascunho');
  await chooseOption(page, 'Rascunho', 'Renomear');
  await saveName(page, 'Semana');
  await button(page, 'Voltar').click();

  await page.getByTestId('homeSearch').click();
  await page.getByRole('textbox', { name: 'Buscar' }).fill('cenoura');
  await page.keyboard.press('Enter');
  await page
    .getByTestId('productList')
    .getByTestId(/^productItem/)
    .first()
    .click();
  await button(page, 'Adicionar à lista').click();
  await saveInList(1);
  await expect(button(page, 'Adicionar a outras listas')).toBeVisible();
  await page.getByTestId('floatCart').filter({ visible: true }).last().click();
  await button(page, 'Opções do carrinho').click();
  await page.getByText('Adicionar todos à lista de compras').click();
  await saveInList(2);

  await page.goto('/home');
  await openLists(page);
  // Counts entries, not units: the carrot and the two products of the cart make 3, although the
  // cart alone held 2 + 1 units.
  await expect(button(page, /^Semana/)).toContainText('itens: 3');
  await button(page, /^Semana/).click();
  await page.getByRole('checkbox', { name: 'Arroz' }).click();
  // The whole row is the checkbox: the box inside it isn't a tab stop.
  await page.keyboard.press('Tab');
  await expect(button(page, /^Mais opções: Arroz/)).toBeFocused();
  await chooseOption(page, 'Cenoura', 'Excluir');
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await chooseOption(page, 'Arroz', 'Adicionar ao carrinho');
  await expect(page.getByText('Item adicionado ao carrinho com sucesso')).toBeVisible();
  // The request carries the resulting quantity, not the amount added: the cart began with 2 of
  // this product, and one more makes 3. Matching against an array of one also proves that a single
  // request was sent.
  expect(sent('AddOrUpdateCartItem')).toMatchObject([{ variables: { data: { quantity: 3 } } }]);
  await button(page, 'Voltar').click();

  await button(page, /^Semana/).click();
  await expect(page.getByRole('checkbox', { name: 'Arroz' })).toBeChecked();
  await button(page, 'Voltar').click();
  // Three entries less the deleted carrot; the ticked rice still counts.
  await expect(button(page, /^Semana/)).toContainText('itens: 2');
  await chooseOption(page, 'Semana', 'Adicionar ao carrinho');
  await expect(page.getByText('Lista adicionada ao carrinho')).toBeVisible();
  await chooseOption(page, 'Semana', 'Excluir');
  await page.getByTestId('confirmAction').click();
  await expect(page.getByText('Bem vindo a lista de compra')).toBeVisible();
});
