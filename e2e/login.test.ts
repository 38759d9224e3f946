/*
 * Checks logging in and out of the online shop, including the ways back out of the login forms.
 * The locators are functions of the page and are looked up again at each use, so they keep working
 * as screens change. The first two tests walk through the forms, and the last two disturb the
 * logout, once with an error from the back end and once with no network. Both of those reload the
 * page to show that the session doesn't come back from stored data.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './test';
import { visit } from './visit';

const openSettings = async (page: Page) => {
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByRole('button', { name: 'Configurações' }).click();
};
const loginButton = (page: Page) => page.getByTestId('redirectButtonLoginOrRegister');
const usernameField = (page: Page) => page.getByRole('textbox', { name: 'Usuário' });
const passwordField = (page: Page) => page.getByRole('textbox', { name: 'Senha' });
const nextButton = (page: Page) => page.getByRole('button', { name: 'Avançar para a senha' });
const submitButton = (page: Page) => page.getByRole('button', { name: 'Entrar na conta' });

test('shoppers log in by CPF, CNPJ or e-mail and return to where they came from', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce' });
  await openSettings(page);

  // Every round ends logged out on the settings screen, where the next one starts. The third input
  // has spaces around it and a capital letter, and must still lead to Bruno's account.
  for (const [input, label, name] of [
    ['11122233396', 'CPF 111.222.333-96', 'ANA BEATRIZ MOURA'],
    ['44555666000181', 'CNPJ 44.555.666/0001-81', 'CANTINA SABOR DA SERRA LTDA.'],
    [' Bruno@example.com ', 'E-mail Bruno@example.com', 'BRUNO TEIXEIRA'],
  ] as const) {
    await loginButton(page).click();
    // The button being disabled shows that the name typed in the previous round is gone.
    await expect(nextButton(page)).toBeDisabled();
    await usernameField(page).fill(input);
    await nextButton(page).click();
    await expect(page.getByText(label)).toBeVisible();

    await expect(passwordField(page)).toBeFocused();
    // This is the right password without its last character. After the refusal, typing just '3'
    // completes it, which works only if the field keeps both its text and the focus.
    await page.keyboard.type('sandbox12');
    await page.keyboard.press('Enter');
    await expect(page.getByText('Senha incorreta.')).toBeVisible();
    // The refused password can't be sent again unchanged; editing the field enables the button.
    await expect(submitButton(page)).toBeDisabled();
    await page.keyboard.type('3');
    await submitButton(page).click();

    await expect(page).toHaveURL('/config');
    await expect(page.getByText(name)).toBeVisible();
    await page.getByRole('button', { name: 'Sair' }).click();
    await expect(page.getByText('VOCÊ ESTÁ DESLOGADO')).toBeVisible();
  }
});

test('each kind of Back returns to the previous form, and from the first one to the settings', async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'ecommerce' });
  await openSettings(page);
  await loginButton(page).click();

  // The account decides which form comes next: this one is asked to create a password, while Ana's
  // below gets the password field.
  await usernameField(page).fill('elisa@example.com');
  await nextButton(page).click();
  await expect(page.getByText(/Precisamos cadastrar uma senha/)).toBeVisible();
  await page.getByTestId('backButton').filter({ visible: true }).click();

  await usernameField(page).fill('ana@example.com');
  await nextButton(page).click();
  await page.getByRole('button', { name: 'Esqueci minha senha' }).click();
  await expect(page.getByRole('button', { name: 'Receber o código por e-mail' })).toBeVisible();
  // The browser's Back is used here and the screen's own button before and after it, because both
  // must lead to the previous form.
  await page.goBack();
  await expect(passwordField(page)).toBeVisible();
  await page.getByTestId('backButton').filter({ visible: true }).click();
  // The first form keeps the name, so the shopper can go on without typing it again.
  await expect(usernameField(page)).toHaveValue('ana@example.com');
  await expect(nextButton(page)).toBeEnabled();
  await page.goBack();
  await expect(page).toHaveURL('/config');
});

test('a logout is final even if the back end refuses it', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com' });
  // Must be planned before "Sair" is pressed, so that the error meets the logout request.
  sandbox.plan({ operation: 'Logout', outcome: 'error' });
  await openSettings(page);
  await page.getByRole('button', { name: 'Sair' }).click();
  await expect(page.getByText('VOCÊ ESTÁ DESLOGADO')).toBeVisible();
  await page.reload();
  await openSettings(page);
  await expect(page.getByText('VOCÊ ESTÁ DESLOGADO')).toBeVisible();
});

test('a logout is final offline, and reaches the back end later', async ({ page, context, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com' });
  const menu = page.getByRole('tab', { name: 'Mais' });
  await menu.click();
  // The network is cut only once the app has loaded and its menu is open.
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Sair' }).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await menu.click();
  await expect(page.getByRole('button', { name: 'Entrar ou se cadastrar' })).toBeVisible();

  const isLogoutReceived = () => sandbox.log().some(({ operation }) => operation === 'Logout');
  // Checked while still offline: the log must be empty of logouts here for the later poll to prove
  // that the request was kept and sent on reconnecting.
  expect(isLogoutReceived()).toBe(false);
  await context.setOffline(false);
  await expect.poll(isLogoutReceived).toBe(true);
  // Reloads only after the request has arrived, so the menu is checked with the logout done on
  // both ends.
  await page.reload();
  await menu.click();
  await expect(page.getByRole('button', { name: 'Entrar ou se cadastrar' })).toBeVisible();
});
