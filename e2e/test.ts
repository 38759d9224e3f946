import { test as base, expect } from '@playwright/test';
import { listener } from '../sandbox/listener';
import { createSandbox, type Sandbox } from '../sandbox/sandbox';
import { serve } from '../scripts/serve';

export { expect };

type AppServer = { sandbox: Sandbox; url: string };

/** Each worker has a back end of its own, which is reset before every test. */
export const test = base.extend<{ sandbox: Sandbox }, { appServer: AppServer }>({
  appServer: [
    async ({}, provide) => {
      const sandbox = createSandbox();
      const { url, server } = await serve(process.env.DIST ?? 'dist', listener(sandbox));
      await provide({ sandbox, url });
      server.closeAllConnections();
      server.close();
    },
    { scope: 'worker' },
  ],
  // The page gets the safe-area insets of a phone with a notch and a home indicator.
  page: async ({ page }, provide) => {
    const cdp = await page.context().newCDPSession(page);
    await cdp.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 34 } });
    // A browser survives an uncaught error; on a phone it crashes the app.
    const uncaught: Error[] = [];
    page.on('pageerror', (error) => uncaught.push(error));
    await provide(page);
    expect(uncaught).toEqual([]);
  },
  baseURL: ({ appServer }, provide) => provide(appServer.url),
  sandbox: [
    async ({ appServer }, provide) => {
      appServer.sandbox.reset();
      await provide(appServer.sandbox);
    },
    // Tests that don't use `sandbox` need the reset too, and before their `beforeEach`.
    { auto: true },
  ],
});
