/*
 * Checks where the app sends a visitor who lacks a unit or a store for the side she opens, and
 * where leaving that selection takes her. Each test prepares the retailer's settings in the
 * sandbox, if it needs any, before `visit` starts the app, and then reads the URL. The last test
 * uses the sandbox's log to show that the screen behind a redirect never got to work.
 */
import { expect, test } from './test';
import { flagIds, visit } from './visit';

/** The choice of a unit has several screens, each with a URL of its own. */
const unitChoice = /select_store_new|store_selection/;

test('without a unit, the club leads to the choice of one, and Back to the shop', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce', unit: null });
  await page.getByRole('tab', { name: 'Clube' }).click();
  await expect(page).toHaveURL(unitChoice);
  await page.goBack();
  await expect(page).toHaveURL('/home');
  await expect(page.getByRole('tab', { name: 'Loja online' })).toHaveAttribute('aria-selected', 'true');
});

const services = [
  { stores: 'deliver and offer pickup', delivery: true, pickUp: true, route: '/delivery_type' },
  { stores: 'only deliver', delivery: true, pickUp: false, route: '/address_form' },
  { stores: 'only offer pickup', delivery: false, pickUp: true, route: '/select_store' },
];
// One test for each combination of services. With both, the shopper is asked for the type; with
// only one, that question is skipped and its own screen opens: the address form for delivery, the
// stores for pickup.
for (const { stores, delivery, pickUp, route } of services) {
  test(`without a selected store, the shop opens the right selection screen if its stores ${stores}`, async ({
    page,
    sandbox,
  }) => {
    // Has to precede the visit, so that the app starts with these settings.
    sandbox.do({ action: 'changeCompany', patch: { hasStoresWithDelivery: delivery, hasStoresWithPickUp: pickUp } });
    await visit(page, sandbox, { side: 'in_place', store: null });
    await page.getByRole('tab', { name: 'Loja online' }).click();
    await expect(page).toHaveURL(route);
    await page.getByTestId('backButton').click();
    await expect(page).toHaveURL('/club_home');
  });
}

test('without a club, leaving the choice of a store leads to the settings, also after a reload', async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'ecommerce', flag: flagIds.express, unit: null, store: null });
  // Tries the page's button first, then the browser's Back. The reload at the end of the first
  // round starts the app again without a store, which leads back to the selection, so the second
  // round also covers leaving it after a reload.
  for (const leave of [() => page.getByTestId('backButton').click(), () => page.goBack()]) {
    await expect(page).toHaveURL('/delivery_type');
    await leave();
    await expect(page).toHaveURL('/more');
    await expect(page.getByRole('tab', { name: 'Mais' })).toHaveAttribute('aria-selected', 'true');
    await page.reload();
  }
});

test('a logged-in shopper without a store chooses the delivery mode', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', store: null, as: 'ana@example.com' });
  await page.getByRole('tab', { name: 'Loja online' }).click();
  await expect(page).toHaveURL('/delivery_mode');
});

test('a retailer can have the first store selected without asking', async ({ page, sandbox }) => {
  sandbox.do({ action: 'changeCompany', patch: { skipInitialStep: true } });
  await visit(page, sandbox, { side: 'in_place', store: null });
  await page.getByRole('tab', { name: 'Loja online' }).click();
  await expect(page).toHaveURL('/home');
  // The quotes belong to the value, which is stored as JSON. It is polled because the URL may
  // change before the store is written.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('selectedStoreId'))).toBe('"101"');
});

test('a screen from which a guard redirects sends no requests and is not tracked', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', unit: null });
  await expect(page).toHaveURL(unitChoice);
  const sent = (name: string) => sandbox.log().filter(({ operation }) => operation === name);
  // Screen views arrive in order: once that of the unit selection is there, no earlier one is missing. The only "Home"
  // comes from start-up itself.
  const trackedScreens = () => sent('TrackUser').map(({ variables }) => variables.screen);
  // Waiting for the view of the selection comes first: the checks below expect something to be
  // missing, and would pass too early if the log were still filling.
  await expect.poll(() => trackedScreens().at(-1)).toMatch(/select/i);
  expect(trackedScreens().filter((screen) => screen === 'Home')).toHaveLength(1);
  // The club's home would request its banners, so an empty list shows that the redirect came
  // before the screen loaded any data.
  expect(sent('ClubBanners')).toEqual([]);
});
