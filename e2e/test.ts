import { test as base, expect } from '@playwright/test';
import { listener } from '../sandbox/listener';
import { createSandbox, type Sandbox } from '../sandbox/sandbox';
import { serve } from '../scripts/serve';

export { expect };

type Shop = { sandbox: Sandbox; url: string };

/** Each worker has a back end of its own, which is reset before every test. */
export const test = base.extend<{ sandbox: Sandbox }, { shop: Shop }>({
  shop: [
    async ({}, provide) => {
      const sandbox = createSandbox();
      const { url, server } = await serve(process.env.DIST ?? 'dist', listener(sandbox));
      await provide({ sandbox, url });
      server.closeAllConnections();
      server.close();
    },
    { scope: 'worker' },
  ],
  // A phone's notch and home bar.
  page: async ({ page }, provide) => {
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 34 } });
    // A browser survives an uncaught error; on a phone it crashes the app.
    const uncaught: Error[] = [];
    page.on('pageerror', (error) => uncaught.push(error));
    await provide(page);
    expect(uncaught).toEqual([]);
  },
  baseURL: ({ shop }, provide) => provide(shop.url),
  sandbox: [
    async ({ shop }, provide) => {
      shop.sandbox.reset();
      await provide(shop.sandbox);
    },
    // Also for tests that don't use it, and before their `beforeEach`.
    { auto: true },
  ],
});
