/*
 * Checks which screen a URL opens when it is the way into the app, and that route params stay out
 * of the address bar.
 */
import { expect, test } from './test';
import { visit } from './visit';

for (const slowOperation of ['Configuration', 'GetUnits']) {
  test(`a shared offer opens over the club, however late the response to ${slowOperation} is`, async ({
    page,
    sandbox,
  }) => {
    // Delays one start-up response by a second, so the link has to wait for the data it depends on
    // rather than be dropped.
    sandbox.plan({ operation: slowOperation, outcome: 'delay', ms: 1000 });
    await visit(page, sandbox, { side: 'ecommerce', at: '/offers/7001?utm_source=friend' });
    await expect(page.getByText('Fraldinha Bovina')).toBeVisible();
    await expect(page).toHaveURL('/offers/7001');
    await page.getByTestId('backButton').click();
    // The visitor came from the shop's side, yet Back leads to the club, because the offer was
    // opened over it.
    await expect(page).toHaveURL('/club_home');
  });
}

for (const [when, visitor] of [
  ['without a unit', { side: 'ecommerce', unit: null }],
  ['on the first start', {}],
] as const) {
  test(`a link to an offer is ignored ${when}`, async ({ page, sandbox }) => {
    await visit(page, sandbox, { ...visitor, at: '/offers/offer-7' });
    // Covers both cases: the home of a side, or the tutorial if nothing was chosen yet.
    await expect(page).toHaveURL(/home|how_app_works/);
  });
}

test('a URL shows none of a route’s params', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByRole('button', { name: 'Entrar ou se cadastrar' }).click();
  await expect(page).toHaveURL('/auth');
});
