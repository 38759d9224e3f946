import { ids } from '../sandbox/data/people';
import { expect, test } from './test';
import { visit } from './visit';

test('a coupon is added by its code, replaces the active one, is used at the till and found in the history', async ({
  page,
  sandbox,
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const cards = page.getByTestId('couponCard').filter({ visible: true });
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await page
    .getByRole('button', { name: /cupo(m|ns)/i })
    .first()
    .click();
  await expect(page.getByText('12 CUPONS DISPONÍVEIS')).toBeVisible();

  await press('Inserir');
  await page.getByRole('textbox').fill('CHURRASCO12');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Cupom resgatado com sucesso')).toBeVisible();
  await press('Ver condições');
  await expect(page.getByText('● Picanha bovina')).toBeVisible();
  await press('Ativar cupom');
  await press('Continuar, quero substituir');
  await expect(page.getByText('Ativando cupom...')).toBeVisible();
  await expect(page.getByText('Cupom ativado!')).toBeVisible();
  await press('Fechar');
  await expect(cards.first()).toContainText('CHURRASCO COM OS AMIGOS');

  sandbox.do({ action: 'useCoupon', personId: ids.ana });
  await expect(page.getByText('CUPOM ATIVO')).toHaveCount(0);
  await press('Histórico');
  await expect(cards.first()).toContainText(/CHURRASCO COM OS AMIGOS.*Consumido/);
  await page.getByRole('tab', { name: 'CUPONS EXPIRADOS' }).click();
  await expect(cards.first()).toContainText('Expirado');
});
