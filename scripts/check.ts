/*
 * Starts all commands of the table at once, prints a line as each one ends, and throws the joined
 * outputs of those that failed. One failure doesn't stop the others, and `main` turns the final
 * error into exit code 1.
 */
import { main, runQuietly } from './commands';

const checks = {
  types: 'tsc --noEmit --incremental --tsBuildInfoFile node_modules/.cache/types.tsbuildinfo',
  'lint and imports': 'eslint . --max-warnings 0 --cache --cache-location node_modules/.cache/eslint/',
  formatting: 'prettier --check . --log-level warn --cache --cache-location node_modules/.cache/formatting',
  'import cycles and file names': 'tsx scripts/cycles.ts',
  'missing texts': 'tsx scripts/missingTexts.ts',
  'names in ARCHITECTURE.md': 'tsx scripts/checkArchitecture.ts',
  'operations and generated files': 'graphql-codegen --check --errors-only',
  'table of icons': 'tsx scripts/glyphs.ts --check',
};

/** Runs all quick checks in parallel, and prints the output of those that fail. */
main(async () => {
  const startedAt = Date.now();
  const failed: string[] = [];
  await Promise.all(
    Object.entries(checks).map(async ([name, command]) => {
      // A success resolves with undefined, and a failure is caught here as text, so a truthy value
      // means failure. Without the catch, `Promise.all` would reject at the first failure and the
      // other outputs would be lost.
      const failure = await runQuietly(`npx --no-install ${command}`).catch((error: Error) => error.message);
      console.log(`${failure ? 'FAILED' : 'ok    '} ${name} (${((Date.now() - startedAt) / 1000).toFixed(1)} s)`);
      if (failure) failed.push(failure);
    }),
  );
  if (failed.length) throw new Error(failed.join('\n'));
});
