/*
 * Feeds small sets of sources and paths to the two finders, without touching the disk. The first
 * tests share two files that lead from `a` through `b/index` to `c`, so the text of `c` alone
 * decides whether the cycle closes.
 */
import { findCaseClashes, findCycles } from './cycles';

const start = { 'src/a.ts': "import { b } from '@/b';", 'src/b/index.ts': "export * from './c';" };
const cycle = (last: string) => [`src/a.ts → src/b/index.ts → ${last} → src/a.ts`];

test.each([
  ["import { a, type A } from '../a';", true],
  ["import '@/a';", true],
  ["export { a } from '../a';", true],
  ["const later = () => import('../a');", true],
  ["import type { A } from '../a';", false],
  ["import { type A } from '../a';", false],
  ["export type { A } from '../a';", false],
  ["import a from 'a';", false],
])('%s closes a cycle: %s', (text, closes) => {
  expect(findCycles({ ...start, 'src/b/c.tsx': text })).toEqual(closes ? cycle('src/b/c.tsx') : []);
});

// The plain `c.ts` is empty, so iOS and Android find no cycle. For the web, `.web` is tried first
// and leads back to `a`.
test('finds a cycle that only browsers have', () => {
  const sources = { ...start, 'src/b/c.ts': '', 'src/b/c.web.ts': "import '../a';" };
  expect(findCycles(sources)).toEqual(cycle('src/b/c.web.ts'));
});

// Both paths of a clashing pair are returned, hence the 2. Platform endings and `/index` are
// dropped before comparing, but `.test` stays part of the name, and equal names in different
// folders don't clash.
test.each([
  [['src/a/Legend.tsx', 'src/a/legend.ts'], true],
  [['src/a/Legend/index.ts', 'src/a/legend.web.ts'], true],
  [['src/a/Legend.tsx', 'src/a/Legend.web.tsx', 'src/a/legend.test.ts', 'src/b/legend.ts'], false],
])('%j have names that differ only by case: %s', (files, clash) => {
  expect(findCaseClashes(files)).toHaveLength(clash ? 2 : 0);
});
