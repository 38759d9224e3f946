import { browserPath } from './browser';
import { buildForBrowser } from './build';
import { main, run } from './commands';

/** Runs all checks and tests. The tests depend on timeouts, so each suite has the machine to itself. */
main(async () => {
  const CHROMIUM = browserPath();
  const preparations = [
    run('npx --no-install tsx scripts/check.ts'),
    run('npx --no-install tsx scripts/native.ts'),
    buildForBrowser(),
  ];
  // Waits for all of them, so that none goes on running after another has failed.
  await Promise.allSettled(preparations);
  await Promise.all(preparations);
  await run('npx --no-install jest');
  await run('npx --no-install playwright test', { env: { CHROMIUM } });
});
