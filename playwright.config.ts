import { defineConfig } from '@playwright/test';
import { findBrowser, quietBrowser } from './scripts/browser';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/build',
  fullyParallel: true,
  workers: 4,
  reporter: [['list']],
  // Busy machines are slow; nothing waits longer than it must.
  timeout: 60_000,
  // On CI a browser may stall by itself, so only a test that fails twice has failed. The report names the others too.
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    // Recording every walk makes all of them slow. To look into one: `npx playwright test e2e/<file> --trace on`.
    trace: 'on-first-retry',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowser(), args: quietBrowser },
  },
});
