/*
 * Runs the real run.mjs in a temporary folder with a made-up lock file and npm record, and tells
 * from its output whether it would install.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/**
 * No case records `a-for-macs`: its absence is accepted only because it's optional.
 */
const wanted = {
  '': { version: '1.0.0' },
  'node_modules/a': { version: '2.0.0' },
  'node_modules/a-for-macs': { version: '2.0.0', optional: true },
};
const a = (version: string) => ({ 'node_modules/a': { version } });

// The nested package is in the record but not in the lock file, so '1.0.0' is compared with
// undefined and the installation is renewed.
test.each([
  ['everything but packages for other systems', false, a('2.0.0')],
  ['another version', true, a('1.0.0')],
  ['no packages', true, {}],
  [
    'a nested package that hides the right version',
    true,
    { ...a('2.0.0'), 'node_modules/b/node_modules/a': { version: '1.0.0' } },
  ],
  ['no record', true, undefined],
])('an old installation with %s is renewed: %s', (_, isRenewed, found) => {
  const folder = mkdtempSync(join(tmpdir(), 'run-'));
  try {
    writeFileSync(join(folder, 'package-lock.json'), JSON.stringify({ packages: wanted }));
    if (found) {
      const installed = join(folder, 'node_modules/.package-lock.json');
      mkdirSync(join(folder, 'node_modules'));
      writeFileSync(installed, JSON.stringify({ packages: found }));
      // Dates the record to 1970, so that a comparison by date would wrongly renew the first case
      // too.
      utimesSync(installed, 0, 0);
    }
    // With an empty PATH there's no npm, so it only prints what it would do.
    const script = [resolve('scripts/run.mjs'), 'nothing'];
    const { stdout } = spawnSync(process.execPath, script, { cwd: folder, env: { NODE_ENV: 'test', PATH: '' } });
    expect(String(stdout).includes('Installing')).toBe(isRenewed);
  } finally {
    rmSync(folder, { recursive: true });
  }
});
