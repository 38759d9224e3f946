import type { Page } from '@playwright/test';
import { expect, test } from './test';
import { visit } from './visit';

const settings = async (page: Page) => {
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByRole('button', { name: 'Configurações' }).click();
};
const login = (page: Page) => page.getByTestId('redirectButtonLoginOrRegister');
const username = (page: Page) => page.getByRole('textbox', { name: 'Usuário' });
const password = (page: Page) => page.getByRole('textbox', { name: 'Senha' });
const next = (page: Page) => page.getByRole('button', { name: 'Avançar para a senha' });
const enter = (page: Page) => page.getByRole('button', { name: 'Entrar na conta' });

test('shoppers log in by CPF, CNPJ or e-mail and return to where they came from', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce' });
  await settings(page);

  for (const [typed, shown, name] of [
    ['11122233396', 'CPF 111.222.333-96', 'ANA BEATRIZ MOURA'],
    ['44555666000181', 'CNPJ 44.555.666/0001-81', 'CANTINA SABOR DA SERRA LTDA.'],
    [' Bruno@example.com ', 'E-mail Bruno@example.com', 'BRUNO TEIXEIRA'],
  ] as const) {
    await login(page).click();
    await expect(next(page)).toBeDisabled();
    await username(page).fill(typed);
    await next(page).click();
    await expect(page.getByText(shown)).toBeVisible();

    await expect(password(page)).toBeFocused();
    await page.keyboard.type('sandbox12');
    await page.keyboard.press('Enter');
    await expect(page.getByText('Senha incorreta.')).toBeVisible();
    await expect(enter(page)).toBeDisabled();
    await page.keyboard.type('3');
    await enter(page).click();

    await expect(page).toHaveURL('/config');
    await expect(page.getByText(name)).toBeVisible();
    await page.getByRole('button', { name: 'Sair' }).click();
    await expect(page.getByText('VOCÊ ESTÁ DESLOGADO')).toBeVisible();
  }
});

test('every way back leads one form back, then out', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce' });
  await settings(page);
  await login(page).click();

  await username(page).fill('elisa@example.com');
  await next(page).click();
  await expect(page.getByText(/Precisamos cadastrar uma senha/)).toBeVisible();
  await page.getByTestId('backButton').filter({ visible: true }).click();

  await username(page).fill('ana@example.com');
  await next(page).click();
  await page.getByRole('button', { name: 'Esqueci minha senha' }).click();
  await expect(page.getByRole('button', { name: 'Receber o código por e-mail' })).toBeVisible();
  await page.goBack();
  await expect(password(page)).toBeVisible();
  await page.getByTestId('backButton').filter({ visible: true }).click();
  await expect(username(page)).toHaveValue('ana@example.com');
  await expect(next(page)).toBeEnabled();
  await page.goBack();
  await expect(page).toHaveURL('/config');
});

test('a logout is final even if the back end refuses it', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com' });
  sandbox.plan({ operation: 'Logout', outcome: 'error' });
  await settings(page);
  await page.getByRole('button', { name: 'Sair' }).click();
  await expect(page.getByText('VOCÊ ESTÁ DESLOGADO')).toBeVisible();
  await page.reload();
  await settings(page);
  await expect(page.getByText('VOCÊ ESTÁ DESLOGADO')).toBeVisible();
});

test('a logout is final offline, and reaches the back end later', async ({ page, context, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com' });
  const menu = page.getByRole('tab', { name: 'Mais' });
  await menu.click();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Sair' }).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await menu.click();
  await expect(page.getByRole('button', { name: 'Entrar ou se cadastrar' })).toBeVisible();

  const hasHeard = () => sandbox.log().some(({ operation }) => operation === 'Logout');
  expect(hasHeard()).toBe(false);
  await context.setOffline(false);
  await expect.poll(hasHeard).toBe(true);
  await page.reload();
  await menu.click();
  await expect(page.getByRole('button', { name: 'Entrar ou se cadastrar' })).toBeVisible();
});
