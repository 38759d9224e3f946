/*
 * Recovers access by a security code, sent by e-mail or SMS, and sets a new password. The tests
 * read the code from the sandbox and share the final steps, from entering it to arriving logged
 * in. Two of them replace the page's clock before the visit, so that the countdown for another
 * code can be skipped.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { enterUsername } from './account';
import { button, field } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

const codes = (sandbox: Sandbox) => (sandbox.do({ action: 'readCodes' }) as { code: string }[]).map(({ code }) => code);
const code = (page: Page) => field(page, 'Código de segurança');
const resend = (page: Page) => button(page, 'Reenviar código de segurança');

/**
 * Expects the form for the code to be open or about to open, and takes the first code that the
 * sandbox lists. After a successful resend, that has to be the new one, as the earlier code has
 * expired by then.
 */
async function setPassword(page: Page, sandbox: Sandbox, name: string) {
  await expect(page.getByText(/Enviamos um código/)).toBeVisible();
  await code(page).fill(codes(sandbox)[0]!);
  await field(page, 'Nova senha').fill('outra-senha');
  await page.keyboard.press('Enter');
  // The text typed next goes to whatever has the focus, so this must hold first.
  await expect(field(page, 'Confirme a nova senha')).toBeFocused();
  await page.keyboard.type('outra-senha');
  await button(page, 'Confirmar a senha nova').click();
  await expect(page).toHaveURL('/config');
  await expect(page.getByText(name)).toBeVisible();
}

test('by e-mail: wrong and expired codes are refused, and another can be requested after the countdown', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await visit(page, sandbox, { side: 'in_place' });
  await enterUsername(page, 'ana@example.com');
  await button(page, 'Esqueci minha senha').click();
  await button(page, 'Receber o código por e-mail').click();
  await expect(resend(page)).toHaveText(/Reenviar código \d\d/);

  const [first] = codes(sandbox);
  // Guarantees a wrong code: a real code of 482913 is tried as 000000, and a real 000000 as
  // 111111.
  await code(page).fill(first === '000000' ? '111111' : '000000');
  await expect(page.getByText('O código digitado está incorreto')).toBeVisible();
  sandbox.do({ action: 'expireCodes' });
  // No button is pressed: a complete code is checked as soon as it's filled in.
  await code(page).fill(first!);
  await expect(page.getByText(/O código digitado expirou/)).toBeVisible();

  await expect(resend(page)).toBeDisabled();
  await page.clock.fastForward(60_000);
  await expect(resend(page)).toBeEnabled();
  // The end of the countdown only enables the button. No second code may exist until it's pressed.
  expect(codes(sandbox)).toEqual([first]);
  await resend(page).click();
  await expect(code(page)).toHaveValue('');
  await setPassword(page, sandbox, 'ANA BEATRIZ MOURA');
});

test('by SMS: the number must match, and after a refused resend the first code stays valid', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await visit(page, sandbox, { side: 'in_place' });
  await enterUsername(page, '66677788830');
  await button(page, 'Esqueci minha senha').click();
  const number = page.getByTestId('recoveyMethodInput');
  await number.fill('19955500000');
  await page.getByTestId('recoveyMethodButton').click();
  await expect(page.getByText('O número digitado não corresponde ao cadastrado.')).toBeVisible();
  await number.fill('19955501007');
  await page.getByTestId('recoveyMethodButton').click();
  // The accepted number is shown formatted: 19955501007 becomes (19) 95550-1007.
  await expect(page.getByText('(19) 95550-1007')).toBeVisible();

  // This only moves the page's clock: for the back end, it's still too early for another code.
  await page.clock.fastForward(60_000);
  await resend(page).click();
  await expect(resend(page)).toBeDisabled();
  // The refused request produced no new code, so the one sent first is entered here and must still
  // work.
  await setPassword(page, sandbox, 'FÁBIO QUINTELA');
});

test('a shopper without a password sets one in the same way', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  await enterUsername(page, '55566677720');
  await expect(page.getByText(/Precisamos cadastrar uma senha/)).toBeVisible();
  await button(page, 'Receber o código por SMS').click();
  // Rejects the suggested phone number. The same input then takes an e-mail address instead, so
  // the code can go there.
  await page.getByTestId('recoveryMethodIncorrect').click();
  await page.getByTestId('recoveyMethodInput').fill('elisa@example.com');
  await page.getByTestId('recoveyMethodButton').click();
  await setPassword(page, sandbox, 'ELISA PRADO');
});
