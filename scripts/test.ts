import { browser } from './browser';
import { buildForBrowser } from './build';
import { main, run } from './commands';

/** Everything that must hold, the quickest first. */
main(async () => {
  await run('npx --no-install tsx scripts/check.ts');
  await run('npx --no-install tsx scripts/native.ts');
  await run('npx --no-install jest');
  await run('npx --no-install jest --config jest.android.config.js');
  const CHROMIUM = browser();
  await buildForBrowser();
  await run('npx --no-install playwright test', { env: { CHROMIUM } });
});
