import type { Page } from '@playwright/test';
import { expect } from './test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Fills in the address form. The postal code must be one whose street the lookup finds. */
export async function typeAddress(page: Page, postalCode: string, number: string) {
  await field(page, 'CEP').pressSequentially(postalCode);
  await expect(field(page, 'Rua ou avenida')).not.toHaveValue('');
  await field(page, 'Número').fill(number);
}
