import { browser } from './browser';
import { buildForBrowser } from './build';
import { main, run } from './commands';

/** Everything that must hold. The tests wait for time limits, so each kind has the machine to itself. */
main(async () => {
  const CHROMIUM = browser();
  const preparations = [
    run('npx --no-install tsx scripts/check.ts'),
    run('npx --no-install tsx scripts/native.ts'),
    buildForBrowser(),
  ];
  // Waits for all, so that after a failure none of the others goes on running.
  await Promise.allSettled(preparations);
  await Promise.all(preparations);
  await run('npx --no-install jest');
  await run('npx --no-install playwright test', { env: { CHROMIUM } });
});
