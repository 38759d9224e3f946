/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { checkModules, copySharedModules, scriptsPath } from './copySharedModules';

const common = '__common-0123456789.js';
/**
 * `plain(3, 4)` gives `__d(function(){},3,[4]);`, a module 3 that needs module 4.
 */
const plain = (id: number, ...needs: number[]) => `__d(function(){},${id},[${needs}]);`;
/**
 * The parser takes the 1 in `d[1],d.paths` as a position among the dependencies, which here holds
 * the lazy id. It therefore counts as loaded lazily, not as needed beforehand.
 */
const lazyLoading = (id: number, lazy: number, file: string) =>
  `__d(function(){r(d[0])(d[1],d.paths)},${id},{"0":${id},"1":${lazy},"paths":{"${lazy}":"${scriptsPath}${file}"}});`;

let folder: string;
afterEach(() => rmSync(folder, { recursive: true }));

/**
 * Writes a small build, then runs both steps on it. By default, module 1 loads module 2 from
 * cart.js, and the shared file has module 3, which needs 4. `files` is spread last, so a test can
 * add or replace files.
 */
function build(files: Record<string, string>, pageScripts = ['index.js', common]) {
  folder = mkdtempSync(join(tmpdir(), 'build-'));
  mkdirSync(join(folder, scriptsPath), { recursive: true });
  writeFileSync(join(folder, 'index.html'), pageScripts.map((name) => `<script src="${name}"></script>`).join(''));
  const all = { 'index.js': lazyLoading(1, 2, 'cart.js'), [common]: `${plain(3, 4)}\n${plain(4)}`, ...files };
  for (const [name, text] of Object.entries(all)) writeFileSync(join(folder, scriptsPath, name), text);
  copySharedModules(folder);
  checkModules(folder);
}

// Module 2 needs 1, which the page has, and 3, which brings 4 along. Without copies of both,
// `checkModules` would throw.
test('a feature gets copies of the modules that it shares', () => {
  expect(() => build({ 'cart.js': plain(2, 1, 3) })).not.toThrow();
});

test.each([
  ['a file lacks a module', () => build({ 'cart.js': plain(2, 5), 'pix.js': plain(5) }), 'cart.js lacks module 5'],
  ['a lazily loaded file is missing', () => build({}), 'index.js lacks module 2'],
  [
    'the page has no script tag for the shared modules',
    () => build({ 'cart.js': plain(2) }, ['index.js']),
    'The build has no',
  ],
])('the build stops when %s', (_, run, message) => expect(run).toThrow(message));
