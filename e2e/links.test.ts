import { expect, test } from './test';
import { visit } from './visit';

test('a shared offer opens over the club, on the first request too', async ({ page, sandbox }) => {
  sandbox.plan({ operation: 'Configuration', outcome: 'delay', ms: 1000 });
  await visit(page, sandbox, { side: 'ecommerce', at: '/offers/offer-7?utm_source=friend' });
  await expect(page).toHaveURL('/offers/offer-7');
  await page.getByTestId('backButton').click();
  await expect(page).toHaveURL('/club_home');
});

for (const [who, visitor] of [
  ['without a unit', { side: 'ecommerce', unit: null }],
  ['on the first start', {}],
] as const) {
  test(`a shared offer is dropped ${who}`, async ({ page, sandbox }) => {
    await visit(page, sandbox, { ...visitor, at: '/offers/offer-7' });
    await expect(page).toHaveURL(/home|how_app_works/);
  });
}

test('an address shows none of a route’s params', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByRole('button', { name: 'Entrar ou se cadastrar' }).click();
  await expect(page).toHaveURL('/auth');
});
