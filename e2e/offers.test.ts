/*
 * Checks how offers react to taps, long presses and shared links in the club. The first test logs
 * a guest in, then holds back the server's answers to show that the buttons change without them.
 * The second copies an offer's link from its menu and compares it with the address a tap leads to.
 */
import { expect, test } from './test';
import { visit } from './visit';

test('a guest must log in to favourite an offer; then offers react before the back end responds', async ({
  page,
  sandbox,
}) => {
  // The clock must be installed before the app loads for its timers to obey the pause below.
  await page.clock.install();
  await visit(page, sandbox, { side: 'in_place' });
  const heart = page.getByTestId('favoriteTag').first();
  await heart.click();
  await page.getByRole('textbox', { name: 'Usuário' }).fill('bruno@example.com');
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'Senha' }).fill('sandbox123');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/club_home');

  // Two minutes is far longer than the checks wait, so any change seen on the buttons can't come
  // from a response.
  for (const operation of ['ActivateSale', 'UpdateFavoriteStatus'])
    sandbox.plan({ operation, outcome: 'delay', ms: 120_000 });
  // Quick presses become one request. With the page's clock stopped, they are quick on any computer.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
  // The heart's name tells what the next press would do. Three presses end on "Desfavoritar", so
  // the offer is a favourite in the end.
  for (const name of ['Desfavoritar', 'Favoritar', 'Desfavoritar']) {
    await heart.click();
    await expect(heart).toHaveAccessibleName(name);
  }
  // Lets the held timers run; the three presses must then give one request with the final state,
  // true.
  await page.clock.resume();
  const sent = () => sandbox.log().filter(({ operation }) => operation === 'UpdateFavoriteStatus');
  await expect.poll(() => sent().map(({ variables }) => variables.favorite)).toEqual([true]);

  await page.getByRole('heading', { name: 'Ative as Ofertas' }).scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Ativar desconto' }).first().click();
  await expect(page.getByRole('button', { name: /^Ativado/ })).toBeDisabled();
});

test('a tap opens an offer, a long press its menu; a shared link opens it over the club', async ({ page, sandbox }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await visit(page, sandbox, { side: 'in_place' });
  const bread = page.getByRole('button', { name: /^Pão francês/ });
  await page.getByRole('heading', { name: 'Ofertas Relâmpago' }).scrollIntoViewIfNeeded();
  // Holding for 700 ms makes it a long press. The unchanged address checked below shows that
  // releasing it doesn't open the offer as well.
  await bread.click({ delay: 700 });
  await page.getByRole('button', { name: 'Compartilhar' }).click();
  await expect(page.getByText('Oferta copiada!')).toBeVisible();
  await expect(page).toHaveURL('/club_home');
  const shared = await page.evaluate(() => navigator.clipboard.readText());
  const [, path = ''] = /^Olha esta oferta do clube: Pão francês.* https:\/\/demo\.example\.com\/demo(.*)$/.exec(
    shared,
  )!;

  // A tap must lead to the very path that was shared. Loading that path afresh then shows that the
  // link works by itself, and that Back still reaches the club's home.
  await bread.click();
  await expect(page).toHaveURL(path);
  await page.goto(path);
  await expect(page.getByText('Oferta relâmpago |')).toBeVisible();
  await expect(page.getByText('R$ 11,90')).toBeVisible();
  await page.getByTestId('backButton').click();
  await expect(page).toHaveURL('/club_home');
});
