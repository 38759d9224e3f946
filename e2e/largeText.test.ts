import type { Locator } from '@playwright/test';
import { expect, test } from './test';
import { visit } from './visit';

// A browser with a larger font size zooms the whole page, which makes its viewport smaller.
test.use({ viewport: { width: 240, height: 480 } });

const size = async (shown: Locator) => {
  await expect(shown).toBeInViewport();
  return (await shown.boundingBox())!;
};

test('a fixed header leaves its list some room, and a row wraps before it squeezes its text', async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  const open = (name: string | RegExp) => page.getByRole('button', { name }).first().press('Enter');

  await open(/^Cupo(m|ns)/i);
  expect((await size(page.getByTestId('couponWallet'))).height).toBeGreaterThanOrEqual(200);
  await open('Ver condições');
  expect((await size(page.getByText(/^Ativado/).last())).width).toBeGreaterThan(60);
  expect((await size(page.getByRole('button', { name: 'Desativar cupom' }))).height).toBe(40);
  await page.goBack();
  await page.goBack();

  await open('Economizômetro');
  const paid = page
    .getByTestId('clubEconomizerList')
    .getByText(/^R\$ \d/)
    .first();
  expect((await size(paid)).height).toBeLessThan(30);
});

test('the login prompt shows both of its buttons', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce' });
  await page.getByRole('button', { name: /^Retirar em/ }).press('Enter');
  for (const name of ['Cancelar', 'Confirmar'])
    await expect(page.getByRole('button', { name })).toBeInViewport({ ratio: 1 });
});
