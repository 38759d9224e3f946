/*
 * Trades points for a voucher and cancels it again, using the displayed balance as the measure: it
 * must change after the trade and return to the same text after the cancellation. The second test
 * takes the same path on a small screen, where the buttons that finish each sheet must be fully
 * visible.
 */
import { button } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

test('points are traded for a voucher of a chosen unit, which is cancelled and found in the history', async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await button(page, 'Pontos').press('Enter');
  await expect(page.getByText('R$ 1 = 1 ponto')).toBeVisible();
  // Back must lead to the tutorial rather than out of the points screens.
  await page.goBack();
  await expect(page).toHaveURL('/points_tutorial');
  await button(page, 'Entendi').click();
  // The anchors leave out longer texts such as "desconto de R$ 12,50 por 1.250 pontos". The
  // locator is resolved again at each use, so it follows the balance through the trade.
  const balance = page
    .getByText(/^[\d.]+ pontos$/)
    .filter({ visible: true })
    .first();
  await expect(page.getByText(/^Última atualização/)).toBeVisible();
  const before = await balance.innerText();

  await page.getByRole('button', { name: 'TROCAR' }).nth(2).click();
  await expect(page.getByText('desconto de R$ 12,50 por 1.250 pontos')).toBeVisible();
  await button(page, /^Confirme a loja/).click();
  // The lookahead skips the unit "Mercado Vila Centro", so another one has to be chosen.
  const unit = page
    .getByRole('dialog')
    .getByText(/^Mercado Vila (?!Centro)/)
    .first();
  // Read before the click, because the locator depends on the dialog being open.
  const unitName = await unit.innerText();
  await unit.click();
  await button(page, 'Confirmar').click();
  await expect(page.getByText('SEU VOUCHER AGORA ESTÁ ATIVO!')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('VOUCHER ATIVO')).toBeVisible();
  await expect(page.getByText(unitName).filter({ visible: true })).toBeVisible();
  await expect(balance).not.toHaveText(before);

  await button(page, 'CANCELAR VOUCHER').click();
  await button(page, 'Sim').click();
  await expect(balance).toHaveText(before);
  await button(page, 'HISTÓRICO DE PONTUAÇÃO').click();
  await expect(page.getByText(/^Dia \d+ - /).first()).toBeVisible();
  await button(page, /^Troca por voucher/)
    .first()
    .click();
  await expect(page.getByText(`Para a loja: ${unitName}`)).toBeVisible();
});

test("on a small screen, the buttons of a voucher's sheets stay in view", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await button(page, 'Pontos').press('Enter');
  for (const name of ['Entendi', 'TROCAR', 'Confirmar']) await button(page, name).first().click();
  // A ratio of 1 demands the whole button, not just an edge of it.
  await expect(button(page, 'OK')).toBeInViewport({ ratio: 1 });
  for (const name of ['OK', 'CANCELAR VOUCHER']) await button(page, name).click();
  await expect(button(page, 'Sim')).toBeInViewport({ ratio: 1 });
});
