// `node scripts/run.mjs <name>`: installs what is missing, then runs scripts/<name>.ts. It needs nothing but Node.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

/**
 * Compares the lock file with npm's own record of what's installed. Dates wouldn't do: a change of branch makes files
 * newer.
 */
function isInstalled() {
  const [wanted, found] = ['package-lock.json', 'node_modules/.package-lock.json'].map((file) =>
    existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {},
  );
  delete wanted['']; // the app itself
  // Packages for other systems are optional, and missing here.
  return Object.keys({ ...wanted, ...found }).every((path) =>
    found[path] ? found[path].version === wanted[path]?.version : wanted[path].optional,
  );
}

if (!isInstalled()) {
  console.log('Installing packages…');
  const { status } = spawnSync('npm ci --loglevel=error --no-audit --no-fund', {
    stdio: 'inherit',
    // On Windows, npm is a script, which only a shell can run.
    shell: true,
    // Sentry's uploader is only needed for release builds.
    env: { ...process.env, SENTRYCLI_SKIP_DOWNLOAD: '1' },
  });
  if (status !== 0) process.exit(status ?? 1);
}

// In this process, so that a signal to it reaches the script.
await import('tsx');
const [name] = process.argv.splice(2, 1);
await import(`./${name}.ts`);
