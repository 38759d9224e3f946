/*
 * Walks through raffles of different kinds: one with prizes already drawn or pending, one whose
 * terms must be accepted, and one whose rules come with a PDF. Every test starts from the list of
 * raffles, logged in, and goes back through the screens to check where each one leads.
 */
import { button } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

test.beforeEach(async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await button(page, /sorteio/i).click();
});

test('a raffle shows lucky numbers, and prizes won, lost and still in processing', async ({ page }) => {
  await expect(page.getByText('Ver sorteio').first()).toBeVisible();
  await button(page, /^ANIVERSÁRIO MERCADO VILA/).click();
  await expect(page.getByRole('button', { name: 'Ver mais' })).toBeVisible();
  await button(page, 'MEUS CUPONS').click();
  await expect(page.getByText(/Você possui\s+\d+ cupons/)).toBeVisible();
  await page.goBack();

  // The text "R$ " directly before the amount keeps this from matching a larger prize such as R$
  // 1.500,00.
  await button(page, /R\$ 500,00/).click();
  await expect(page.getByText(/Você foi o sorteado!/)).toBeVisible();
  await page.getByTestId('button_raffle_close_result_sheet').click();
  await button(page, /R\$ 1\.000,00/).click();
  await expect(page.getByText(/Não foi desta vez/)).toBeVisible();
  await page.getByTestId('button_raffle_close_result_sheet').click();
  const pendingPrize = page.getByRole('button', { name: /Bicicleta/ });
  await pendingPrize.scrollIntoViewIfNeeded();
  // A prize without a result can't be opened, so its status is read from the button itself instead
  // of from a sheet.
  await expect(pendingPrize).toBeDisabled();
  await expect(pendingPrize).toContainText('LOGO LOGO VOCÊ SABERÁ O RESULTADO');
  // A single Back must reach the list, so the result sheets closed above may not leave entries in
  // the history.
  await page.goBack();
  await expect(page).toHaveURL('/raffle');
});

test('terms are refused, then accepted; product groups lead to their products', async ({ page }) => {
  await button(page, /^COZINHA DOS SONHOS/).click();
  await page.getByTestId('termsReject').click();
  await expect(page).toHaveURL('/raffle');
  // Refusing isn't remembered as an answer: the same raffle has to show its terms again, or the
  // next step would find nothing to accept.
  await button(page, /^COZINHA DOS SONHOS/).click();
  await page.getByTestId('termsReadAndAgree').click();
  await button(page, 'MEUS CUPONS').click();
  await button(page, 'Voltar').click();
  await button(page, 'PRODUTOS VIGENTES').click();
  await button(page, 'Frutas').click();
  await expect(page.getByRole('heading', { name: 'Frutas' })).toBeVisible();
  // An exact match leaves out products whose names merely contain this one.
  await expect(page.getByText('Maçã verde', { exact: true }).last()).toBeVisible();
  await page.goBack();
  await expect(page.getByText('GRUPO DE PRODUTOS')).toBeVisible();
});

test('products lead to the rules, and those to their document', async ({ page }) => {
  await button(page, /^CHURRASCO PREMIADO/).click();
  await button(page, 'PRODUTOS VIGENTES').click();
  await expect(page.getByText('Patinho moído', { exact: true }).last()).toBeVisible();
  await button(page, /Confira as regras/).click();
  await expect(page.getByText(/ganhe 2 vezes mais números da sorte/)).toBeVisible();
  await button(page, 'Abrir o PDF das regras do Sorteio').click();
  await expect(page.getByRole('button', { name: 'Abrir o documento em outra aba' })).toBeVisible();
  // Browsers without a built-in PDF viewer report false here, and for them the test doesn't look
  // for a frame. The button that opens the document in another tab is expected either way.
  if (await page.evaluate(() => navigator.pdfViewerEnabled)) {
    const document = await page.request.get((await page.locator('iframe').getAttribute('src'))!);
    expect(document.headers()['content-type']).toBe('application/pdf');
  }
  // The first press closes the document and the second closes the rules, which uncovers the list
  // of products again.
  await button(page, 'Fechar').click();
  await button(page, 'Fechar').click();
  await expect(page.getByRole('heading', { name: 'Produtos Vigentes' })).toBeVisible();
});
