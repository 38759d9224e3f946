import type { Page } from '@playwright/test';
import { expect, test } from './test';
import { visit } from './visit';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

test.beforeEach(async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await press(page, /sorteio/i);
});

test('a raffle shows lucky numbers, and prizes won, lost and still in processing', async ({ page }) => {
  await expect(page.getByText('Ver sorteio').first()).toBeVisible();
  await press(page, /^ANIVERSÁRIO MERCADO VILA/);
  await expect(page.getByRole('button', { name: 'Ver mais' })).toBeVisible();
  await press(page, 'MEUS CUPONS');
  await expect(page.getByText(/Você possui\s+\d+ cupons/)).toBeVisible();
  await page.goBack();

  await press(page, /R\$ 500,00/);
  await expect(page.getByText(/Você foi o sorteado!/)).toBeVisible();
  await page.getByTestId('button_raffle_close_result_sheet').click();
  await press(page, /R\$ 1\.000,00/);
  await expect(page.getByText(/Não foi desta vez/)).toBeVisible();
  await page.getByTestId('button_raffle_close_result_sheet').click();
  const pendingPrize = page.getByRole('button', { name: /Bicicleta/ });
  await pendingPrize.scrollIntoViewIfNeeded();
  await expect(pendingPrize).toBeDisabled();
  await expect(pendingPrize).toContainText('LOGO LOGO VOCÊ SABERÁ O RESULTADO');
  await page.goBack();
  await expect(page).toHaveURL('/raffle');
});

test('terms are refused, then accepted; product groups lead to their products', async ({ page }) => {
  await press(page, /^COZINHA DOS SONHOS/);
  await page.getByTestId('termsReject').click();
  await expect(page).toHaveURL('/raffle');
  await press(page, /^COZINHA DOS SONHOS/);
  await page.getByTestId('termsReadAndAgree').click();
  await press(page, 'MEUS CUPONS');
  await press(page, 'Voltar');
  await press(page, 'PRODUTOS VIGENTES');
  await press(page, 'Frutas');
  await expect(page.getByRole('heading', { name: 'Frutas' })).toBeVisible();
  await expect(page.getByText('Maçã verde', { exact: true }).last()).toBeVisible();
  await page.goBack();
  await expect(page.getByText('GRUPO DE PRODUTOS')).toBeVisible();
});

test('products lead to the rules, and those to their document', async ({ page }) => {
  await press(page, /^CHURRASCO PREMIADO/);
  await press(page, 'PRODUTOS VIGENTES');
  await expect(page.getByText('Patinho moído', { exact: true }).last()).toBeVisible();
  await press(page, /Confira as regras/);
  await expect(page.getByText(/ganhe 2 vezes mais números da sorte/)).toBeVisible();
  await press(page, 'Abrir o PDF');
  await expect(page.getByRole('button', { name: 'Abrir o documento em outra aba' })).toBeVisible();
  if (await page.evaluate(() => navigator.pdfViewerEnabled)) {
    const document = await page.request.get((await page.locator('iframe').getAttribute('src'))!);
    expect(document.headers()['content-type']).toBe('application/pdf');
  }
  await press(page, 'Fechar');
  await press(page, 'Fechar');
  await expect(page.getByRole('heading', { name: 'Produtos Vigentes' })).toBeVisible();
});
