import type { Page } from '@playwright/test';
import { expect, test } from './test';
import { flagIds, visit } from './visit';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function openLists(page: Page) {
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByTestId('drawer_shopping_lists').click();
}

async function name(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Nome da lista' }).fill(text);
  await page.getByTestId('saveShoppingListName').click();
  await expect(button(page, new RegExp(`^${text}`))).toBeVisible();
}

test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('a club list is written, ticked and shortened', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', flag: flagIds.emporium, as: 'bruno@example.com' });
  await openLists(page);
  await button(page, 'Criar uma nova lista').click();
  await name(page, 'Feira');
  await button(page, /^Feira/).click();

  await button(page, 'Adicionar item').click();
  await expect(page.getByRole('textbox')).toBeFocused();
  for (const item of ['maçã', 'ovos']) {
    await page.keyboard.type(item);
    await page.keyboard.press('Enter');
  }
  await page.keyboard.type('café');
  await page.getByRole('checkbox', { name: 'OVOS' }).click();
  await button(page, 'Remover MAÇÃ').click();
  await button(page, 'Voltar').click();

  await expect(button(page, /^Feira/)).toContainText('itens: 2');
  await button(page, /^Feira/).click();
  await expect(page.getByRole('checkbox')).toHaveText(['OVOS', 'CAFÉ']);
  await expect(page.getByRole('checkbox', { name: 'OVOS' })).toBeChecked();
});
