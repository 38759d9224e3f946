/*
 * Checks how the "Mais" menu and the logout confirmation work with the browser's history. The
 * first test closes the menu in two ways and then opens a screen from it, to see that going back
 * leaves no stray steps. The second dismisses the confirmation twice before accepting it, and then
 * looks at the menu and the request log.
 */
import { expect, test } from './test';
import { visit } from './visit';

test('Back and Escape only close the menu, and Back retraces the screens opened from it', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  const moreTab = page.getByRole('tab', { name: 'Mais' });
  const menu = page.getByRole('dialog', { name: 'Mais' });

  // The address must stay the same even after goBack, so Back is used up by closing the menu and
  // doesn't leave the screen. The focus then returns to the tab that opened it.
  for (const close of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
    await moreTab.click();
    await expect(menu).toBeVisible();
    await close();
    await expect(menu).toHaveCount(0);
    await expect(page).toHaveURL('/club_home');
    await expect(moreTab).toBeFocused();
  }

  await moreTab.click();
  await page.getByRole('button', { name: 'Meus pontos' }).click();
  // The first visit opens the tutorial.
  await page.getByRole('button', { name: 'Entendi' }).click();
  await expect(page).toHaveURL('/points');
  // Opens the tutorial again, this time as a screen with its own address.
  await page.getByTestId('tutorial_button').click();
  await expect(page).toHaveURL('/points_tutorial');
  await page.getByTestId('backButton').filter({ visible: true }).click();
  await expect(page).toHaveURL('/points');
  // One more Back reaches the club's home, so neither the closed tutorial nor the menu is left as
  // a step in between.
  await page.goBack();
  await expect(page).toHaveURL('/club_home');
});

test('logging out asks for confirmation, and updates the menu', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  const moreTab = page.getByRole('tab', { name: 'Mais' });
  const confirmation = page.getByRole('dialog', { name: 'Sair' });
  await page.getByRole('tab', { name: 'Loja online' }).click();
  await moreTab.click();
  await page.getByRole('button', { name: 'Sair' }).click();
  await expect(confirmation).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/club_home');
  await expect(confirmation).toHaveCount(0);

  // The menu has to be opened again for each attempt, since it doesn't stay open behind the
  // confirmation.
  await moreTab.click();
  await page.getByRole('button', { name: 'Sair' }).click();
  await confirmation.getByRole('button', { name: 'Cancelar' }).click();
  await expect(confirmation).toHaveCount(0);

  await moreTab.click();
  await page.getByRole('button', { name: 'Sair' }).click();
  await confirmation.getByRole('button', { name: 'Confirmar' }).click();
  await moreTab.click();
  await expect(page.getByRole('button', { name: 'Entrar ou se cadastrar' })).toBeVisible();
  expect(sandbox.log().some(({ operation }) => operation === 'Logout')).toBe(true);
});
