/*
 * Fails with a list of files, lines and keys if sources under `src` use translation keys that have
 * no text; tests and generated files are skipped.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { missingTexts } from '../src/translations/missingTexts';

const missing = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !/\.(test|generated)\.tsx?$/.test(file))
  .flatMap((file) =>
    missingTexts(readFileSync(join('src', file), 'utf8')).map(({ key, line }) => `src/${file}:${line} ${key}`),
  );

if (missing.length) {
  console.error(`Keys without a text in src/translations/pt.json:\n${missing.join('\n')}`);
  process.exit(1);
}
