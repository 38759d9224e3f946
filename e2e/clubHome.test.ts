/*
 * Playwright tests of a club's home screen, run against a sandbox that answers the app's requests
 * and logs them. Tests that need a changed configuration, an error or a delay set it in the
 * sandbox, and `visit` then opens the home. The checks compare what the page shows with the
 * operations in the log, so a plan has to be in place before the request it is meant for. Locators
 * use the app's Portuguese labels, and a changed label breaks them.
 */
import type { Page } from '@playwright/test';
import { flagIds } from '../sandbox/data/retailer';
import type { Sandbox } from '../sandbox/sandbox';
import { expect, test } from './test';
import { visit } from './visit';

const as = 'ana@example.com';
const home = (page: Page) => page.getByTestId('clubHomeScreenScroll');
/**
 * Keeps repeats and log order, so two results are equal if no request was sent between them.
 */
const sentOperations = (sandbox: Sandbox) => sandbox.log().map(({ operation }) => operation);

/** Scrolls in steps, as a finger does, so that the page can keep up. */
async function scrollToEnd(page: Page) {
  // Wheel events go to whatever lies under the pointer, so it has to be over the list first.
  await page.mouse.move(195, 500);
  // `scrollTop` can be fractional while the two heights are rounded. With 1199.5 + 700 against
  // 1900, the end would never be reached without the tolerance of one pixel.
  const isAtEnd = () =>
    home(page).evaluate(({ scrollTop, clientHeight, scrollHeight }) => scrollTop + clientHeight >= scrollHeight - 1);
  // Measured anew in each round, because the list can grow while sections mount.
  while (!(await isAtEnd())) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(50);
  }
}

test("the home shows a store's offers in the order that the retailer has configured", async ({ page, sandbox }) => {
  // 'UNHEARD_OF' must be skipped without losing what follows it: the headings below go from 'Ana,'
  // straight to 'Ofertas do Clube'.
  const patch = { screen_components: ['ACTIVATABLE_OFFERS', 'PERSONALIZED_OFFERS', 'UNHEARD_OF', 'CLUB_OFFERS'] };
  sandbox.do({ action: 'changeConfiguration', retailerFlagId: flagIds.market, patch });
  await visit(page, sandbox, { side: 'in_place', as });

  await expect(page.getByRole('button', { name: 'Sua loja: Mercado Vila Centro' })).toBeVisible();
  await expect(page.getByTestId('clubHomeScreenBannerTop').first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Encarte Digital' })).toBeVisible();
  await expect(page.getByText('Cupom ativo')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Faxina em dia' })).toBeVisible();
  // An array makes this check the number and the order of the headings, so an extra one fails as
  // well.
  await expect(home(page).getByRole('heading')).toHaveText([
    'Ofertas Relâmpago',
    'Ative as Ofertas',
    'Ana,',
    'Ofertas do Clube',
    'REDES SOCIAIS',
  ]);

  await page.getByRole('button', { name: 'Ver mais', exact: true }).last().click();
  await expect(page).toHaveURL(/\/offers/);
  await page.goBack();
  await page.getByRole('button', { name: 'Trocar pontos' }).click();
  // The first visit opens the tutorial.
  await page.getByRole('button', { name: 'Entendi' }).click();
  await expect(page).toHaveURL('/points');
});

test('scrolling sends no requests, reports no impression twice and unmounts distant offers', async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'in_place', as });
  const flashOffers = page.getByText('Termina em:');
  // This heading comes last on the home. Waiting for it keeps the copy of the log below from being
  // taken while sections are still arriving.
  await expect(page.getByRole('heading', { name: 'REDES SOCIAIS' })).toBeAttached();
  const scrollToFlashOffers = () => page.getByRole('heading', { name: 'Ofertas Relâmpago' }).scrollIntoViewIfNeeded();
  await scrollToFlashOffers();
  await expect(flashOffers).toHaveCount(2);
  const before = sentOperations(sandbox);
  expect(before.filter((operation) => operation === 'AppSalesHome')).toHaveLength(4);

  await scrollToEnd(page);
  await expect(page.getByRole('button', { name: 'Ativar desconto' }).last()).toBeVisible();
  // The countdown label stands for a mounted flash offer: two near the top, none once the page is
  // scrolled to its end.
  await expect(flashOffers).toHaveCount(0);
  await home(page).evaluate((element) => element.scrollTo(0, 0));
  await scrollToFlashOffers();
  await expect(flashOffers).toHaveCount(2);
  // Compares the whole list, so a request repeated by remounting the offers would make it longer
  // and fail.
  expect(sentOperations(sandbox)).toEqual(before);
  // Searches the serialized variables, so the event name is found at any depth.
  const impressions = sandbox.log().filter(({ variables }) => JSON.stringify(variables).includes('_IMPRESSION'));
  expect(impressions).toHaveLength(2);
});

test('pictures that failed to load arrive by themselves once the network is back', async ({ page, sandbox }) => {
  await page.route('/images/**', (route) => route.abort());
  await visit(page, sandbox, { side: 'in_place', as });
  const placeholders = home(page).getByText('Imagem não encontrada');
  // The failures must have happened before the route is removed, or the pictures would simply load
  // at the first attempt.
  await expect(placeholders).toHaveCount(3);
  await page.unroute('/images/**');
  await expect(page.getByTestId('clubHomeScreenBannerTop').first().locator('img')).toBeVisible();
  await expect(placeholders).toHaveCount(0);
});

test('the offers below the fold wait for the first screen, unless the shopper scrolls to them', async ({
  page,
  sandbox,
}) => {
  // Start-up lasts until this request completes.
  sandbox.plan({ operation: 'ClubBanners', outcome: 'delay', ms: 120_000 });
  // Both have time limits, which the checks would outlast on a slow computer: here, timers of several seconds never fire.
  await page.addInitScript(() => {
    for (const name of ['setTimeout', 'setInterval'] as const) {
      const setTimer = window[name];
      // A timer of 50 ms goes to the original function, while one of 5000 ms is dropped and
      // returns 0, an id that no real timer has, so clearing it does nothing.
      Object.assign(window, { [name]: (task: () => void, ms = 0) => (ms < 3000 ? setTimer(task, ms) : 0) });
    }
  });
  await visit(page, sandbox, { side: 'in_place', as });
  await expect(page.getByRole('button', { name: 'Faxina em dia' })).toBeVisible();
  // The check does not wait, so it has to follow one that proves that the first screen is there.
  expect(sentOperations(sandbox)).not.toContain('AppSalesHome');

  await home(page).evaluate((element) => element.scrollBy(0, 2000));
  await expect(page.getByRole('heading', { name: 'Ofertas Relâmpago' })).toBeAttached();
  // The sections further down still wait.
  expect(sentOperations(sandbox)).not.toContain('SocialMedia');
});

test('a section that fails leaves the others alone and can be retried', async ({ page, sandbox }) => {
  sandbox.plan({ operation: 'AppSalesHome', outcome: 'error', times: 3 });
  sandbox.plan({ operation: 'ClubBanners', outcome: 'error' });
  await visit(page, sandbox, { side: 'in_place' });

  await expect(page.getByRole('button', { name: 'Faxina em dia' })).toBeVisible();
  await expect(page.getByText('Possui cupom de desconto?')).toBeVisible();
  // Zero is also true of a page that is still empty, hence the checks for loaded content before
  // it.
  await expect(page.getByTestId('clubHomeScreenBannerTop')).toHaveCount(0);
  // A click requires a single match, so the failed banners must not offer a retry button of their
  // own.
  await page.getByRole('button', { name: 'Tentar novamente' }).click();
  await expect(page.getByRole('heading', { name: 'Ofertas do Clube' })).toBeVisible();
});

test('the next start shows logo and store before the network responds', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  const store = page.getByRole('button', { name: 'Sua loja: Mercado Vila Centro' });
  await expect(store).toBeVisible();
  // The reload below depends on this stored data, which may be written after the store is visible.
  // Until then `getItem` returns null.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('serverData') ?? '')).toContain('appBanners');

  // The log names an operation once per request. The set plans each one once, with `times`
  // covering repeats.
  for (const operation of new Set(sentOperations(sandbox))) {
    sandbox.plan({ operation, outcome: 'delay', ms: 120_000, times: 9 });
  }
  await page.reload();
  await expect(store).toBeVisible();
  await expect(home(page).locator('img').first()).toBeVisible();
  await expect(page.getByTestId('clubHomeScreenBannerTop')).toHaveCount(0);
});

test('only the visible banner and its neighbours load their pictures', async ({ page, sandbox }) => {
  // Banners otherwise advance by themselves, which would change the expected indexes.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await visit(page, sandbox, { side: 'in_place' });
  const banners = page.getByTestId('clubHomeScreenBannerTop');
  // Yields the indexes of banners that contain an image; the empty array drops the others.
  const bannersWithPicture = () =>
    banners.evaluateAll((all) => all.flatMap((each, index) => (each.querySelector('img') ? index : [])));
  // The row wraps round: the neighbours of banner 0 are 1 and 7. Once banner 1 has the focus, they
  // are 0 and 2, and banner 7 must give up its picture.
  await expect.poll(bannersWithPicture).toEqual([0, 1, 7]);

  await banners.nth(1).focus();
  await expect.poll(bannersWithPicture).toEqual([0, 1, 2]);
});

test('the banners advance by themselves', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  const second = page.getByTestId('clubHomeScreenBannerTop').nth(1);
  await expect(second).toBeVisible();
  // First out of view, then in view with no input between: this order proves the movement.
  await expect(second).not.toBeInViewport({ ratio: 0.9 });
  await expect(second).toBeInViewport({ ratio: 0.9 });
});

for (const width of [320, 375]) {
  test(`the longest label of a shortcut fits on a phone ${width} wide`, async ({ page, sandbox }) => {
    await page.setViewportSize({ width, height: 700 });
    await visit(page, sandbox, { side: 'in_place' });
    const label = page.getByTestId(/^clubShortcut_/).getByText('Cupom de Desconto');
    // Text that overflows makes `scrollHeight` larger than `clientHeight`: 48 against 32 would
    // give 16.
    expect(await label.evaluate(({ clientHeight, scrollHeight }) => scrollHeight - clientHeight)).toBe(0);
  });
}
