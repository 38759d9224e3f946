/*
 * Collects the project's file names and the words of its code, then looks up each name that the
 * page has in backticks. Names that aren't found are printed with their line, and the process
 * exits with 1. Paths are relative, so it must run from the project's root.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';

const page = 'ARCHITECTURE.md';

const files = ['src', 'sandbox', 'scripts', 'e2e']
  .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`))
  .concat(readdirSync('.'));
const fileNames = new Set(files.map((file) => basename(file)));
/**
 * The lock file would add the names of installed packages to the words, and so let stale names
 * pass.
 */
const code = files.filter((file) => /\.(m?js|tsx?|json|graphql)$/.test(file) && file !== 'package-lock.json');
const words = new Set(code.flatMap((file) => readFileSync(file, 'utf8').match(/\w+/g) ?? []));

/** Accepts paths from the root or from `src`, file names, words that occur in the code, and git's commands. */
function exists(name: string) {
  if (name.startsWith('git ')) return true;
  if (/^[\w./-]+\/[\w./-]*$/.test(name)) return existsSync(name) || existsSync(`src/${name}`);
  if (/^\w+(\.\w+)*\.(tsx?|json)$/.test(name)) return fileNames.has(name);
  // Checks words one by one, not their combination: `cart.total()` passes if `cart` and `total`
  // occur anywhere. Single letters are ignored, and a name without words passes, because `every`
  // is true for an empty list.
  return (name.match(/[A-Za-z_]\w+/g) ?? []).every((word) => words.has(word));
}

const missing = readFileSync(page, 'utf8')
  .split('\n')
  .flatMap((line, index) =>
    [...line.matchAll(/`([^`]+)`/g)].flatMap(([, name]) => (exists(name!) ? [] : `${page}:${index + 1} ${name}`)),
  );

if (missing.length) {
  console.error(`Named in backticks, but not found:\n${missing.join('\n')}`);
  process.exit(1);
}
