import { expect, test } from './test';
import { visit } from './visit';

test('points are traded for a voucher of a chosen unit, which is cancelled and found in the history', async ({
  page,
  sandbox,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).first().click();
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await page.getByRole('button', { name: 'Pontos', exact: true }).press('Enter');
  await expect(page.getByText('R$ 1 = 1 ponto')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/points_tutorial');
  await press('Entendi');
  const balance = page
    .getByText(/^[\d.]+ pontos$/)
    .filter({ visible: true })
    .first();
  await expect(page.getByText(/^Última atualização/)).toBeVisible();
  const before = await balance.innerText();

  await page.getByRole('button', { name: 'TROCAR' }).nth(2).click();
  await expect(page.getByText(/desconto de R\$ 12,50 por 1\.250 pontos/)).toBeVisible();
  await press(/^Confirme a loja/);
  const unit = page
    .getByRole('dialog')
    .getByText(/^Mercado Vila (?!Centro)/)
    .first();
  const unitName = await unit.innerText();
  await unit.click();
  await press('Confirmar');
  await expect(page.getByText('SEU VOUCHER AGORA ESTÁ ATIVO!')).toBeVisible();
  await press('OK');
  await expect(page.getByText('VOUCHER ATIVO')).toBeVisible();
  await expect(page.getByText(unitName).filter({ visible: true })).toBeVisible();
  await expect(balance).not.toHaveText(before);

  await press('CANCELAR VOUCHER');
  await press('Sim');
  await expect(balance).toHaveText(before);
  await press('HISTÓRICO DE PONTUAÇÃO');
  await expect(page.getByText(/^Dia \d+ - /).first()).toBeVisible();
  await press(/^Troca por voucher/);
  await expect(page.getByText(`Para a loja: ${unitName}`)).toBeVisible();
});

test("on a small screen, the buttons of a voucher's sheets stay in view", async ({ page, sandbox }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).first();
  await page.setViewportSize({ width: 320, height: 568 });
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await button('Pontos').press('Enter');
  for (const name of ['Entendi', 'TROCAR', 'Confirmar']) await button(name).click();
  await expect(button('OK')).toBeInViewport({ ratio: 1 });
  for (const name of ['OK', 'CANCELAR VOUCHER']) await button(name).click();
  await expect(button('Sim')).toBeInViewport({ ratio: 1 });
});
