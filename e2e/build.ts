import { buildForBrowser } from '../scripts/build';

/** Before any walk, so that a single one doesn't test an earlier build. `DIST` names another build's folder. */
export default async function build() {
  if (!process.env.DIST) await buildForBrowser();
}
