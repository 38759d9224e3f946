/*
 * Walks one coupon through its whole life in a single browser session: redeemed by code, activated
 * over another one, used up by a purchase, then found in the history. Each step builds on the
 * state the one before it left, so the order can't change. Only the purchase goes around the page,
 * as an action on the sandbox itself.
 */
import { ids } from '../sandbox/data/people';
import { button } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

test('a coupon is added by its code, replaces the active one, is used at the till and found in the history', async ({
  page,
  sandbox,
}) => {
  // Playwright looks the locator up again at each use, so `cards` means the cards of whichever
  // screen or tab is shown at that moment. The filter drops cards that are in the DOM but hidden,
  // which `first()` could otherwise pick.
  const cards = page.getByTestId('couponCard').filter({ visible: true });
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await page
    .getByRole('button', { name: /cupo(m|ns)/i })
    .first()
    .click();
  await expect(page.getByText('12 CUPONS DISPONÍVEIS')).toBeVisible();

  await button(page, 'Inserir').click();
  await page.getByRole('textbox').fill('CHURRASCO12');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Cupom resgatado com sucesso')).toBeVisible();
  await button(page, 'Ver condições').click();
  await expect(page.getByText('● Picanha bovina')).toBeVisible();
  await button(page, 'Ativar cupom').click();
  await button(page, 'Continuar, quero substituir').click();
  await expect(page.getByText('Ativando cupom...')).toBeVisible();
  await expect(page.getByText('Cupom ativado!')).toBeVisible();
  await button(page, 'Fechar').click();
  await expect(cards.first()).toContainText('CHURRASCO COM OS AMIGOS');

  sandbox.do({ action: 'buyInStore', personId: ids.ana });
  // Nothing reloads the page after the purchase: it has to drop the active coupon by itself before
  // the assertion times out.
  await expect(page.getByText('CUPOM ATIVO')).toHaveCount(0);
  await button(page, 'Histórico').click();
  await expect(cards.first()).toContainText(/CHURRASCO COM OS AMIGOS.*Consumido/);
  await page.getByRole('tab', { name: 'CUPONS EXPIRADOS' }).click();
  await expect(cards.first()).toContainText('Expirado');
});
