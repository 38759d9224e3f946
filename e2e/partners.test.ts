/*
 * Follows a shopper from a notification into a partner's page, which runs in an iframe inside the
 * app. The partner's content is reached through a frame locator, while the app's back and exit
 * buttons are looked up on the surrounding page.
 */
import { button } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

test('a partner’s page has its own history, and leaving it needs a confirmation', async ({ page, sandbox }) => {
  const appAction = { __typename: 'ActionViewFetchCustomUrl', type: 'ADEKZ' };
  // The message has to exist before the visit, as the test opens it from the notifications.
  sandbox.do({ action: 'sendMessage', title: 'Tente a sorte', body: 'A máquina espera por você.', appAction });
  await visit(page, sandbox, { side: 'in_place', as: 'bruno@example.com' });
  await page.getByRole('button', { name: /Notifica/ }).click();
  await button(page, /Tente a sorte/).click();

  await expect(page.getByTestId('webPage')).not.toHaveAttribute('sandbox', /allow-same-origin/);
  const partner = page.frameLocator('iframe');
  await partner.getByRole('link', { name: 'Ver o regulamento' }).click();
  await expect(partner.getByText('Válido em todas as lojas')).toBeVisible();
  // The first press goes back inside the frame, to the page with the link. The second finds no
  // earlier partner page, so it asks for confirmation, and cancelling keeps the frame usable.
  await button(page, 'Voltar').click();
  await expect(partner.getByRole('link')).toBeVisible();
  await button(page, 'Voltar').click();
  await button(page, 'Cancelar').click();

  await partner.getByRole('link').click();
  await expect(partner.getByText('Válido em todas as lojas')).toBeVisible();
  // Unlike the back button, this one asks to leave at once, even from the partner's second page.
  await button(page, 'SAIR').click();
  await button(page, 'Confirmar').click();
  await expect(page).toHaveURL('/notifications');
  await button(page, 'Voltar').click();
  await expect(page).toHaveURL('/club_home');
});
