import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { runQuietly } from './commands';
import { checkModules, copySharedModules } from './copySharedModules';
import { speedUpStart } from './speedUpStart';

const sources = [
  'src',
  'retailers',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/build.ts',
  'scripts/copySharedModules.ts',
  'scripts/speedUpStart.ts',
];

function* files(path: string): Generator<string> {
  if (!statSync(path).isDirectory()) yield path;
  else for (const name of readdirSync(path).sort()) yield* files(join(path, name));
}

function fingerprint() {
  const hash = createHash('sha1').update(readFileSync('package-lock.json'));
  for (const source of sources) {
    for (const file of files(source)) if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
  }
  for (const name of ['RETAILER', 'API_URL']) hash.update(`${name}=${process.env[name]}`);
  return hash.digest('hex');
}

/** Builds the optimised browser version, unless nothing that goes into it has changed. */
export async function buildForBrowser(folder = 'dist') {
  const stamp = join(folder, '.fingerprint');
  const current = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === current) return folder;
  rmSync(folder, { recursive: true, force: true });
  console.log('Building the browser version. This takes a minute or two…');
  await runQuietly(`npx --no-install expo export --platform web --output-dir "${resolve(folder)}"`, {
    env: {
      CI: '1',
      BROWSER_BUILD: '1',
      // Exports plain values. Getters, which could follow a value that changes, cost time at every use.
      EXPO_UNSTABLE_LIVE_BINDINGS: 'false',
      // Tree shaking: both leave out unused code, which is more than half of the first file.
      EXPO_UNSTABLE_TREE_SHAKING: '1',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    },
  });
  copySharedModules(folder);
  speedUpStart(folder);
  checkModules(folder);
  writeFileSync(stamp, current);
  return folder;
}
