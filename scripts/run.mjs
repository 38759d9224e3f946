// `node scripts/run.mjs <name>`: installs what is missing, then runs scripts/<name>.ts. It needs Node alone.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const installed = 'node_modules/.package-lock.json';
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs) {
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
