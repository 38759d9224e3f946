import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { browserFlags, findBrowserPath } from './scripts/browser';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/build',
  fullyParallel: true,
  workers: Math.min(4, availableParallelism()),
  reporter: [['list']],
  // Long enough for busy machines; no test waits longer than it must.
  timeout: 120_000,
  // A browser may stall by itself, so a test only fails if its retry fails too. The report still names it.
  retries: 1,
  expect: { timeout: 30_000 },
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    // Tracing every test would slow all of them down. To trace one: `npx playwright test e2e/<file> --trace on`.
    trace: 'on-first-retry',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowserPath(), args: browserFlags },
  },
});
