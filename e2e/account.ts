import type { Page } from '@playwright/test';
import { button, field } from './controls';
import { expect } from './test';

export async function openFromMenu(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'Mais' }).click();
  await button(page, entry).click();
}

/** Opens the login from the settings and submits a username. */
export async function enterUsername(page: Page, username: string) {
  await openFromMenu(page, 'Configurações');
  // The club's home has a button of the same name.
  await expect(page).toHaveURL('/config');
  await button(page, 'Entre ou cadastre-se').click();
  await field(page, 'Usuário').fill(username);
  await button(page, 'Avançar para a senha').click();
}
