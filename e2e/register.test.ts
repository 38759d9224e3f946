/*
 * Signs up new shoppers, identified by CPF, CNPJ or e-mail address, through the steps for personal
 * data, address and password. What was entered as the username decides which field is already
 * filled in. The helpers cover the steps that the tests share and rely partly on where the form
 * puts the focus, so they must run in the order of the form.
 */
import type { Page } from '@playwright/test';
import { enterUsername, openFromMenu } from './account';
import { button, field, typeAddress } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

const next = (page: Page) => page.getByTestId('registerNextButton').click();

/**
 * Needs the step for personal data to be open with the focus on the name. The e-mail address is
 * left to the caller, since it's fixed when the shopper began with it.
 */
async function fillPersonalData(page: Page) {
  await expect(field(page, 'Nome completo')).toBeFocused();
  await page.keyboard.type('Nina Valente');
  await page.keyboard.press('Enter');
  // Enter has to move the focus on. Without this wait, the digits of the birth date could end up
  // in the name.
  await expect(field(page, 'Nome completo')).not.toBeFocused();
  await page.keyboard.type('04111990');
  await page.getByRole('radio', { name: 'Feminino' }).click();
  await page.getByTestId('phoneNumberInput').fill('19988887777');
}

async function finishSignUp(page: Page) {
  await expect(page.getByTestId('passwordInput')).toBeFocused();
  // Both checkboxes open a text to be accepted. The check at the start of each round shows that
  // the button stays disabled with none accepted, and also with just the first.
  for (const index of [0, 1]) {
    await expect(button(page, 'Finalizar')).toBeDisabled();
    await page.getByRole('checkbox').nth(index).click();
    await page.getByTestId('termsReadOn').click();
    await page.getByTestId('termsReadAndAgree').click();
    // The dialog has to be gone before the next round, or it could cover the second checkbox.
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  await page.getByTestId('passwordInput').fill('uma-senha');
  await page.keyboard.press('Enter');
  // If the form moved the focus, it would do so after a short delay.
  await page.waitForTimeout(100);
  await expect(page.getByTestId('passwordInput')).toBeFocused();
  await page.getByTestId('passwordConfirmationInput').fill('uma-senha');
  await next(page);
}

test('a shopper signs up with a CPF, and has to confirm the account', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  await enterUsername(page, '52998224725');
  // The eleven digits given as the username are carried over and formatted, so 52998224725 appears
  // as 529.982.247-25.
  await expect(field(page, 'CPF')).toHaveValue('529.982.247-25');
  await fillPersonalData(page);
  await field(page, 'E-mail').fill('nina@example.com');
  await next(page);
  await typeAddress(page, '13570120', '48');
  await next(page);
  await finishSignUp(page);

  await expect(page).toHaveURL('/club_home');
  await expect(page.getByText('Validação de cadastro')).toBeVisible();
  // Escape must not dismiss the request to confirm, as its button for another link is pressed
  // next.
  await page.keyboard.press('Escape');
  await button(page, 'Reenviar link de ativação').click();
  await expect(page.getByText('Link de ativação enviado!')).toBeVisible();
  // Confirms the account behind the page's back. The message must then disappear without a reload.
  sandbox.do({ action: 'confirmSignUp', username: 'nina@example.com' });
  await expect(page.getByText('Validação de cadastro')).toBeHidden();
  await openFromMenu(page, 'Configurações');
  await expect(page.getByText('NINA VALENTE').filter({ visible: true })).toBeVisible();
});

test('a company signs up with a CNPJ and a pin on the map', async ({ page, sandbox }) => {
  // Set before the visit, so that this sign-up includes the step in which the address is confirmed
  // on the map.
  sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
  await visit(page, sandbox, { side: 'in_place' });
  await enterUsername(page, '11222333000181');
  await field(page, 'Razão social').fill('Padaria Boa Massa');
  await field(page, 'E-mail').fill('padaria@example.com');
  await field(page, 'Celular').fill('19988887777');
  await next(page);
  await typeAddress(page, '13570120', '48');
  await next(page);
  await button(page, 'Confirmar endereço').click();
  await finishSignUp(page);

  await expect(page.getByText('Validação de cadastro')).toBeVisible();
  // The position of the pin may vary, so any number will do as latitude. The array has to contain
  // exactly one address.
  expect(sandbox.log().find(({ operation }) => operation === 'CreateUser')?.variables).toMatchObject({
    data: { personType: 'LEGAL', addresses: [{ coordinates: { lat: expect.any(Number) } }] },
  });
});

test('a shopper signs up with an e-mail address; the browser’s Back returns to the previous step', async ({
  page,
  sandbox,
}) => {
  // Without activation, the new shopper can go straight to the settings, with no confirmation in
  // between.
  sandbox.do({ action: 'changeConfiguration', patch: { consumer_activation_after_sign_up: false } });
  await visit(page, sandbox, { side: 'in_place' });
  await enterUsername(page, 'nina@example.com');
  // This document is already taken. The one that replaces it is free, which lets the sign-up
  // continue.
  await page.getByTestId('document').fill('11122233396');
  await expect(page.getByText('Este documento já foi utilizado.')).toBeVisible();
  await page.getByTestId('document').fill('52998224725');
  await next(page);
  await expect(field(page, 'E-mail')).toHaveValue('nina@example.com');
  await expect(field(page, 'E-mail')).not.toBeEditable();
  await fillPersonalData(page);
  await next(page);
  await expect(field(page, 'CEP')).toBeVisible();
  // Returning from the address must keep the personal data, so the next step is reached again
  // without filling anything in.
  await page.goBack();
  await expect(field(page, 'Nome completo')).toHaveValue('Nina Valente');
  await next(page);
  await typeAddress(page, '13570120', '48');
  await next(page);
  await finishSignUp(page);

  await expect(page).toHaveURL('/club_home');
  await openFromMenu(page, 'Configurações');
  await expect(page.getByText('NINA VALENTE').filter({ visible: true })).toBeVisible();
});
