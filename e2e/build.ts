import { buildForBrowser } from '../scripts/build';

/**
 * Runs before any test, so that even a single one never tests an outdated build. `DIST` names the folder of another
 * build.
 */
export default async function build() {
  if (!process.env.DIST) await buildForBrowser();
}
