import { buildForBrowser } from '../scripts/build';

/**
 * Runs before any test, so that even a single one never tests an outdated build. With `DIST`, the tests use the build
 * in that folder instead.
 */
export default async function build() {
  if (!process.env.DIST) await buildForBrowser();
}
