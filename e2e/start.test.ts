/*
 * These tests check which screen the app opens with, given the visitor's saved choices, the
 * retailer's configuration and the back end's answers. What must hold at startup is set in the
 * sandbox before `visit` loads the page. Later changes are followed by a dispatched
 * `visibilitychange` event, which makes the app ask the back end again.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './test';
import { flagIds, visit } from './visit';

/**
 * Reads all matches at once and doesn't wait for any to appear, so callers wrap it in
 * `expect.poll`. A control without the attribute yields null.
 */
const labels = (controls: Locator) =>
  controls.evaluateAll((all) => all.map((control) => control.getAttribute('aria-label')));

const { market, emporium, express, wholesale } = flagIds;
/**
 * Without `as const`, `side` would widen to string, which `visit` doesn't accept.
 */
const inStore = { side: 'in_place' } as const;

// If the retailer has one side only, that side's first buttons fill up the tabs.
const starts = [
  { who: 'a first start', visitor: {}, url: '/how_app_works', tabs: [] },
  { who: 'a shopper in the store', visitor: inStore, url: '/club_home', tabs: ['Loja online', 'Clube', 'Mais'] },
  {
    who: 'a shopper of the online shop',
    visitor: { side: 'ecommerce' },
    url: '/home',
    tabs: ['Loja online', 'Clube', 'Mais'],
  },
  {
    who: 'a retailer with a club only',
    visitor: { ...inStore, flag: emporium, unit: 'u-306' },
    url: '/club_home',
    tabs: ['Clube', 'Promoções', 'Encartes', 'Mais'],
  },
  {
    who: 'a retailer with a shop only',
    visitor: { side: 'ecommerce', flag: express, store: '106' },
    url: '/home',
    tabs: ['Loja online', 'Departamentos', 'Compras', 'Mais'],
  },
  { who: 'a retailer with neither side', visitor: { ...inStore, flag: wholesale }, url: '/unavaliable', tabs: [] },
] as const;

for (const { who, visitor, url, tabs } of starts) {
  test(`the app opens the right first screen for ${who}`, async ({ page, sandbox }) => {
    await visit(page, sandbox, visitor);
    await expect(page).toHaveURL(url);
    // The order and number of tabs count too. An empty list matches at once, even before anything
    // renders, so the URL is awaited first. The spread turns the readonly tuple into a plain
    // array.
    await expect.poll(() => labels(page.getByRole('tab'))).toEqual([...tabs]);
    await expect(page.getByTestId('splash')).toHaveCount(0);
  });
}

test('a retailer can have the shopper choose the flag at each start', async ({ page, sandbox }) => {
  const patch = { consumerApp: { startWithRetailerFlagSelector: true } };
  // This precedes `visit` because the choice of the first screen depends on it.
  sandbox.do({ action: 'changeConfiguration', retailerFlagId: market, patch });
  await visit(page, sandbox, inStore);
  await expect(page).toHaveURL(/select_store_new|store_selection/);
});

test('if the menu fails, the fixed entries show; it is retried once the app is in the foreground again', async ({
  page,
  sandbox,
}) => {
  // Planned before the page loads, so that the menu's request at startup is the one that fails.
  sandbox.plan({ operation: 'AppMenuButtons', outcome: 'error' });
  await visit(page, sandbox, inStore);
  await page.getByRole('tab', { name: 'Mais' }).click();
  await expect.poll(() => labels(page.getByTestId(/^drawer_/))).toEqual(['Notificações', 'Configurações']);

  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // This entry isn't among the two fixed ones above, so it can only come from a menu that has
  // loaded.
  await expect(page.getByTestId('drawer_points')).toBeVisible();
});

test.describe('on a phone', () => {
  // Only phones are asked to update.
  test.use({
    userAgent: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/130 Mobile Safari/537.36',
  });

  test('a forced update blocks the whole app, whatever is open, until it is lifted', async ({ page, sandbox }) => {
    const returnToApp = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await visit(page, sandbox, inStore);
    await page.getByRole('tab', { name: 'Mais' }).click();
    await page.getByRole('button', { name: 'Meus pontos' }).click();
    await expect(page).toHaveURL('/points_tutorial');

    // The first round starts from a screen opened on top of the tabs, the second from an open
    // dialog.
    sandbox.do({ action: 'setUpdate', status: 'forced' });
    await returnToApp();
    await expect(page).toHaveURL('/update');
    // The URL alone wouldn't show that the tabs are gone, and with them a way around the update.
    await expect(page.getByRole('tab')).toHaveCount(0);

    sandbox.do({ action: 'setUpdate', status: 'ok' });
    await returnToApp();
    await page.getByRole('tab', { name: 'Mais' }).click();
    await expect(page.getByRole('dialog')).toBeVisible();

    sandbox.do({ action: 'setUpdate', status: 'forced' });
    await returnToApp();
    await expect(page).toHaveURL('/update');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});
