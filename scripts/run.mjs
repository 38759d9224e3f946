// `node scripts/run.mjs <name>`: installs what is missing, then runs scripts/<name>.ts. It needs Node alone.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

/** Compares what the lock file asks for with what npm notes down as installed: a change of branch makes files newer. */
function isInstalled() {
  const [wanted, found] = ['package-lock.json', 'node_modules/.package-lock.json'].map((file) =>
    existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {},
  );
  delete wanted['']; // the app itself
  // What only other systems need is optional, and missing here.
  return Object.keys({ ...wanted, ...found }).every((path) =>
    found[path] ? found[path].version === wanted[path]?.version : wanted[path].optional,
  );
}

if (!isInstalled()) {
  console.log('Installing packages, once…');
  const { status } = spawnSync('npm', ['ci', '--loglevel=error', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    // The crash service's uploader is for release builds alone.
    env: { ...process.env, SENTRYCLI_SKIP_DOWNLOAD: '1' },
  });
  if (status !== 0) process.exit(status ?? 1);
}

// In this process, so that a signal to it reaches the script.
await import('tsx');
const [name] = process.argv.splice(2, 1);
await import(`./${name}.ts`);
