/*
 * Checks what surrounds the screens rather than their content: insets, layout that must not shift,
 * touch gestures, recovery when code fails to load, the size of the icon fonts, and sticky
 * headers. Many tests measure boxes in the page, so they first wait for an element to be there and
 * then compare numbers. Where timing matters, requests are intercepted with routes, and the order
 * of adding and removing these is part of the test.
 */
import type { Locator, Page } from '@playwright/test';
import { retailerState } from '../sandbox/data/retailer';
import { expect, test } from './test';
import { flagIds, visit } from './visit';

test('a screen applies the safe-area insets once: not again under a header or above the tabs', async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'in_place' });
  // `boundingBox()` gives null for an element that isn't visible, which would make the next line
  // throw.
  const home = (await page.getByTestId('clubHomeScreenScroll').boundingBox())!;
  const tabs = (await page.getByRole('navigation').boundingBox())!;
  // The scroll area has to begin at 59, right below the top inset, and end exactly where the tabs
  // begin. An inset applied twice would move one of these edges.
  expect([home.y, home.y + home.height]).toEqual([59, tabs.y]);

  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByTestId('drawer_config').click();
  await expect(page).toHaveURL('/config');
  // Under a header only the bottom inset of 34px is left for the screen to apply; the top stays at
  // 0.
  await expect(page.getByRole('main').locator('> div').last()).toHaveCSS('padding', '0px 0px 34px');
});

test.describe('nothing moves under the finger', () => {
  // With a mouse, arrow buttons show below the tabs.
  test.use({ isMobile: true, hasTouch: true });

  /** Holds the requests that match until the returned function is called. */
  async function hold(page: Page, request: RegExp) {
    // The empty function is only a start value for the type checker: the Promise constructor runs
    // its callback at once, so `release` is the real resolver before the route is set up.
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    // Requests that don't match go through without waiting. Once released, the promise stays
    // resolved, so later matches pass straight through too.
    await page.route('/graphql', async (route) => {
      if (request.test(route.request().postData() ?? '')) await released;
      await route.continue();
    });
    return release;
  }

  // Measures the item while the late parts are held back, and again once they are visible.
  // Checking first that they are absent matters: if they were already there, the two boxes would
  // be equal without proving anything. The final comparison is exact, so a shift by one pixel
  // fails.
  async function expectStill(item: Locator, release: () => void, ...late: Locator[]) {
    await expect(item).toBeVisible();
    const before = await item.boundingBox();
    for (const part of late) await expect(part).toHaveCount(0);
    release();
    for (const part of late) await expect(part).toBeVisible();
    expect(await item.boundingBox()).toEqual(before);
  }

  test("when the tabs above the club's offers arrive late", async ({ page, sandbox }) => {
    await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
    const title = page.getByRole('heading', { name: 'Ofertas do Clube' });
    await title.scrollIntoViewIfNeeded();
    // For the offers, only the personalized request is held, matched by its operation name
    // followed by the flag later in the body. Other `AppSales` requests pass, so the grid can
    // appear while the tabs are still missing.
    const release = await hold(page, /"GetDepartments"|"AppSales".*"personalized":true/);
    // Several sections can have a "Ver mais" button; the XPath takes the first one after this
    // title in document order.
    await title.locator('xpath=following::button[@aria-label="Ver mais"][1]').click();
    const [choice, tab] = [
      page.getByRole('radio', { name: 'Ofertas Especiais' }),
      page.getByRole('tab', { name: 'Bebidas' }),
    ];
    await expectStill(page.getByTestId('offerGrid').getByTestId('favoriteTag').first(), release, choice, tab);
  });

  test("when the tabs above a department's products arrive late", async ({ page, sandbox }) => {
    // Held before the visit, so the request is caught however early the app sends it.
    const release = await hold(page, /"DepartmentsWithSubdepartments"/);
    await visit(page, sandbox, { side: 'ecommerce' });
    await page.getByRole('button', { name: 'Hortifrúti' }).click();
    const product = page
      .getByTestId('productList')
      .getByTestId(/^productCard/)
      .first();
    await expectStill(product, release, page.getByRole('radio', { name: 'Frutas' }));
  });

  test('while the menu at the bottom loads', async ({ page, sandbox }) => {
    await visit(page, sandbox, { side: 'in_place' });
    const bar = page.getByRole('navigation');
    await expect(bar.getByRole('tab', { name: 'Mais' })).toBeVisible();
    const before = await bar.boundingBox();
    // The returned function is ignored on purpose: the menu's request stays pending for the rest
    // of the test, so the bar is measured in its loading state. The route outlasts the reload.
    await hold(page, /"AppMenuButtons"/);
    await page.reload();
    await expect(bar).toBeVisible();
    expect(await bar.boundingBox()).toEqual(before);
  });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('long tab labels are shown in full', async ({ page, sandbox }) => {
    const buttons = retailerState().menuButtons.filter(({ id }) => id === 'shopping_lists' || id === 'my_addresses');
    sandbox.do({ action: 'setMenuButtons', buttons });
    await visit(page, sandbox, { side: 'ecommerce', flag: flagIds.express, unit: null });
    for (const name of ['Loja online', 'Lista de compras', 'Meus endereços', 'Mais']) {
      const label = page.getByRole('tab', { name }).getByText(name);
      // The ratio leaves a little room for rounding. Being in the viewport doesn't exclude text
      // cut off inside its own box, so the next line also compares the text's full width with the
      // width shown.
      await expect(label).toBeInViewport({ ratio: 0.95 });
      expect(await label.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
    }
  });
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('a pull from the top refreshes; a short one, a swipe and a scroll back up do not', async ({ page, sandbox }) => {
    await visit(page, sandbox, { side: 'in_place' });
    // Waits until the highlighted offer is there, so that its requests are in the log before they
    // are counted.
    await expect(page.getByTestId('clubHomeExpandedOffersHighlight')).toBeAttached();
    const requestCount = () => sandbox.log().filter(({ operation }) => operation === 'AppHighlightedOffer').length;
    const before = requestCount();
    // Playwright's own touchscreen only taps, so the drag goes through the DevTools protocol,
    // which needs a Chromium browser.
    const cdp = await page.context().newCDPSession(page);
    const drag = async (right: number, down: number) => {
      // Places the finger along a straight line from (100, 150). For `drag(200, 100)`, progress
      // 0.5 gives (200, 200) and progress 1 gives (300, 250).
      const touchPointsAt = (progress: number) => [{ x: 100 + right * progress, y: 150 + down * progress }];
      await cdp.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: touchPointsAt(0) });
      for (const progress of [0.5, 0.75, 1])
        await cdp.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: touchPointsAt(progress) });
      await cdp.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    };
    const scrollTo = (top: number) =>
      page.getByTestId('clubHomeScreenScroll').evaluate((area, y) => area.scroll({ top: y }), top);

    // Three gestures that must not refresh: a pull of only 50px, a movement more sideways than
    // down, and a long pull that starts while the list is scrolled by 60px. Scrolling back to 0
    // then puts the list where the real pull has to begin.
    await drag(0, 50);
    await drag(200, 100);
    await scrollTo(60);
    await drag(0, 200);
    await scrollTo(0);
    expect(requestCount()).toBe(before);
    await drag(0, 200);
    // A refresh repeats the requests of the first load, so the count doubles: 1 becomes 2, for
    // example.
    await expect.poll(requestCount).toBe(before * 2);
  });
});

test('a screen whose file is gone after a new release offers to reload the app', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  await expect(page.getByTestId('redirectButtonLoginOrRegister')).toBeVisible();
  // Added after the home screen has loaded, so only screens opened from now on are missing.
  await page.route('**/screens-*.js', (route) => route.fulfill({ status: 404 }));
  await page.getByTestId('redirectButtonLoginOrRegister').click();
  const tryAgain = page.getByRole('button', { name: 'Tentar novamente' });
  await expect(tryAgain).toBeVisible();

  // Stands in for the start page of a new release, whose script has another name. Trying again
  // then offers a reload instead of requesting the missing file once more.
  await page.route('/', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<script src="/new.js"></script>' }),
  );
  await tryAgain.click();
  const reload = page.getByRole('button', { name: 'Recarregar' });
  await expect(reload).toBeVisible();
  // Has to come before the reload, which would otherwise get the stub page and the 404s again.
  await page.unrouteAll();
  await reload.click();
  await expect(page.getByTestId('redirectButtonLoginOrRegister')).toBeVisible();
});

test('a screen whose file failed to load offline opens by itself once the network is back', async ({
  page,
  context,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'in_place' });
  await expect(page.getByTestId('redirectButtonLoginOrRegister')).toBeVisible();
  // The connection drops only when the screen's file is requested, so everything before that runs
  // online.
  await page.route('**/screens-*.js', async (route) => {
    await context.setOffline(true);
    await route.abort();
  });
  await page.getByTestId('redirectButtonLoginOrRegister').click();
  await expect(page.getByText('Tentando reconectar').last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Tentar novamente' })).toHaveCount(0);
  // The route goes first: if the network came back earlier, the app's next attempt could run into
  // the handler and be taken offline again.
  await page.unrouteAll();
  await context.setOffline(false);
  await expect(page.getByRole('textbox', { name: 'Usuário' })).toBeVisible();
});

test("the club's home loads less than 50 kB of icon fonts", async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await expect(page.getByTestId('clubHomeSocialMedia_0')).toBeAttached();
  const bytes = await page.evaluate(async () => {
    await document.fonts.ready;
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    // `encodedBodySize` is the compressed size of the body and also counts files from the cache,
    // for which `transferSize` would be 0.
    return files.filter(({ name }) => name.includes('/icons/')).reduce((sum, file) => sum + file.encodedBodySize, 0);
  });
  // Without this, a changed path that no longer contains `/icons/` would give a sum of 0 and pass
  // the limit unnoticed.
  expect(bytes).toBeGreaterThan(0);
  expect(bytes).toBeLessThan(50_000);
});

test('a sticky header pushes the previous one away', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 600 });
  await visit(page, sandbox, { side: 'in_place', unit: 'u-302' });
  await page.getByRole('button', { name: 'Domingo tem sorvete' }).click();
  const [first, second] = [page.getByPlaceholder('Buscar produto na campanha'), page.getByText('Outras ofertas')];
  // The second header only has to be in the DOM at first. Scrolling to the end then has to bring
  // it into view and take the first one out, not stack both.
  await expect(second).toBeAttached();
  await expect(first).toBeInViewport();
  await page.getByRole('button', { name: 'Ver mais ofertas' }).scrollIntoViewIfNeeded();
  await expect(first).not.toBeInViewport();
  await expect(second).toBeInViewport();
});
