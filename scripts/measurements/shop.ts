/*
 * Measures a shop of a given size on a simulated phone: a search, a long scroll through one
 * department, a timed tap on a plus button and five quick ones. The cart is filled through the
 * sandbox before the page opens, and each later step starts from the state that the one before it
 * leaves. Request counts are differences between readings of the sandbox's log, while timings and
 * render counts come from globals that the injected scripts keep on `window`.
 */
import type { Page } from '@playwright/test';
import { visit } from '../../e2e/visit';
import type { Sandbox } from '../../sandbox/sandbox';
import type { Measurement } from './phone';

/**
 * One line per product. The timed tap adds another product, so the bar must then read "61 itens".
 */
const LINES = 60;
/** The pages of the department to load, thirty products each. */
const PAGES = 7;

/**
 * Source text rather than a value: it is pasted into scripts for the page, so each use queries the
 * DOM afresh.
 */
const cards = `document.querySelectorAll('[data-testid="productList"] [data-testid^="productCard"]')`;
const bars = `[...document.querySelectorAll('[data-testid="floatCart"]')]`;

/**
 * Counts from the start of the log, so callers subtract an earlier reading.
 */
const requests = (sandbox: Sandbox, name: string) => sandbox.log().filter(({ operation }) => operation === name).length;

/** Fills the cart with a week's shopping: products that aren't at the top of the measured department. */
async function fillCart(sandbox: Sandbox) {
  const send = async (query: string, token = '') => {
    const request = { method: 'POST', body: JSON.stringify({ query }), headers: { authorization: `Bearer ${token}` } };
    const { data, errors } = await (await sandbox.fetch('/graphql', request)).json();
    // GraphQL reports failures in the body, so without this a refused mutation would go unnoticed
    // and leave the cart short.
    if (errors) throw new Error(errors[0].message);
    return data;
  };
  const { login } = await send(
    'mutation { login(username: "ana@example.com", password: "sandbox123") { accessToken } }',
  );
  for (let line = 0; line < LINES; line++) {
    // The ids run from 7001 to 7060.
    const data = `{ storeId: "9101", productId: "${7001 + line}", quantity: 1 }`;
    await send(`mutation { addOrUpdateCartItem(data: ${data}) { cartItem { id } } }`, login.accessToken);
  }
}

/** React reports every commit to its DevTools, in release builds too. This records which products' cards rendered. */
const recordRenders = `
  window.rendered = null;
  const walk = (fiber, card) => {
    for (; fiber; fiber = fiber.sibling) {
      const before = fiber.alternate;
      const id = fiber.memoizedProps?.product?.id ?? card;
      const performedWork = !before || fiber.flags & 1;
      if (id && performedWork) rendered.add(id);
      if (fiber.child !== before?.child) walk(fiber.child, id);
    }
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => window.rendered && walk(root.current),
  };
`;

/** Records, frame by frame until stopped, the most cards mounted and how often they didn't fill the list's viewport. */
const watchCards = (page: Page) =>
  page.evaluate(`void (async () => {
    const seen = (window.seen = { most: 0, blank: 0 });
    const { bottom } = document.querySelector('[data-testid="productList"]').getBoundingClientRect();
    while (!seen.isOver) {
      const mounted = ${cards};
      seen.most = Math.max(seen.most, mounted.length);
      if (mounted[mounted.length - 1].getBoundingClientRect().bottom < bottom - 16) seen.blank++;
      await bench.frame();
    }
  })()`);

const shopOf =
  (products: number): Measurement =>
  async (open) => {
    const { page, sandbox, scroll, tapUntil } = await open({ products });
    const name = `shop of ${products}`;
    await fillCart(sandbox);
    // Must precede the visit, because React looks for the hook while it loads. The braces keep
    // `walk` out of the page's global scope.
    await page.addInitScript(`{${recordRenders}}`);
    await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
    await page.evaluate('bench.viewportComplete()');

    await page.getByTestId('homeSearch').tap();
    await page.getByRole('textbox', { name: 'Buscar' }).fill('arroz');
    await page.waitForTimeout(1000);
    const earlierRequests = sandbox.log().length;
    // Starts watching before Enter is pressed; `void` keeps `evaluate` from waiting for the
    // promise.
    await page.evaluate(`void (window.found = bench.until(() => ${cards}.length))`);
    await page.keyboard.press('Enter');
    // Measures from the last GraphQL response that ended before the cards showed. With responses
    // ending at 900, 1200 and 1500 ms and cards at 1450 ms, the result is 250 ms.
    const responseToCards = await page.evaluate<number>(`found.then((shownAt) => shownAt - Math.max(
      ...performance.getEntriesByType('resource')
        .filter(({ name, responseEnd }) => name.endsWith('/graphql') && responseEnd < shownAt)
        .map(({ responseEnd }) => responseEnd)))`);
    const searchRequests = sandbox
      .log()
      .slice(earlierRequests)
      .filter(({ operation }) => !operation.startsWith('Track')).length;

    await page.goBack();
    // Read before the tap, so that the department's first page counts as one of the seven.
    const expectedRequests = requests(sandbox, 'ProductsList') + PAGES;
    await page.getByRole('button', { name: 'Hortifrúti', exact: true }).tap();
    const list = page.getByTestId('productList');
    for (let tries = 0; requests(sandbox, 'ProductsList') < expectedRequests; tries++) {
      // Gives up after about a minute of 300 ms waits.
      if (tries > 200) throw new Error('The department has too few products');
      await list.evaluate((element) => element.scrollBy(0, 1500));
      await page.waitForTimeout(300);
    }
    // The loop stops on the number of requests, not on what is drawn, so the last page gets time
    // to appear.
    await page.waitForTimeout(1000);
    await list.evaluate((element) => element.scrollTo(0, 0));
    await page.waitForTimeout(2000);

    await watchCards(page);
    // 15,000 pixels at 3000 per second take 5 s; `scroll` records frames for 5.5 s.
    const frames = await scroll(`${name}, scrolled`, { distance: 15_000, speed: 3000 });
    // Ends the loop of `watchCards` at its next check and returns its counts.
    const watched = await page.evaluate<{ most: number; blank: number }>('Object.assign(seen, { isOver: true })');

    await list.evaluate((element) => element.scrollTo(0, 0));
    await page.waitForTimeout(2000);
    // With responses held back for two seconds, a shorter tap time shows that the page doesn't
    // wait for them.
    sandbox.plan({ operation: 'AddOrUpdateCartItem', outcome: 'delay', ms: 2000, times: 2 });
    const plus = (index: number) => list.getByRole('button', { name: 'Aumentar quantidade' }).nth(index);
    const isShown = `${cards}[0].querySelector('[aria-label="Diminuir quantidade"]')
      && ${bars}.at(-1).textContent.includes('${LINES + 1} itens')`;
    const tapDuration = await tapUntil(plus(0), isShown);
    // Otherwise the button would re-render later, when the next one takes its focus.
    await plus(0).blur();
    // Until the response has arrived and the card's quantity chips have gone.
    await page.waitForTimeout(5000);

    // Separate from the timed tap, because observing every commit takes time itself.
    const sent = requests(sandbox, 'AddOrUpdateCartItem');
    // Switches recording on: the hook ignores commits while `rendered` is null. Being a set, it
    // counts a card once however often it renders.
    await page.evaluate('void (rendered = new Set())');
    const { x, y, width, height } = (await plus(1).boundingBox())!;
    // Taps at fixed coordinates skip the checks that Playwright makes before tapping a locator,
    // which would space them out.
    for (let taps = 0; taps < 5; taps++) await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.waitForTimeout(3000);

    return {
      [`${name}: plus to stepper and bar, ms`]: tapDuration,
      [`${name}: five quick taps, cards re-rendered`]: await page.evaluate<number>('rendered.size'),
      [`${name}: five quick taps, requests`]: requests(sandbox, 'AddOrUpdateCartItem') - sent,
      [`${name}: search, requests`]: searchRequests,
      [`${name}: search, response to cards, ms`]: responseToCards,
      ...frames,
      [`${name}, scrolled: frames with blank cells`]: watched.blank,
      [`${name}, scrolled: most cards mounted`]: watched.most,
    };
  };

export const shop = shopOf(1500);
export const largeShop = shopOf(20_000);
