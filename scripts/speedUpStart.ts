import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { scriptsPath, rewrite, split } from './copySharedModules';

/**
 * Makes Chromium compile the file on other threads while it downloads. Otherwise each function is compiled at its first
 * call on the main thread, which takes a fifth of a first start. To other browsers it's a comment.
 */
const compileAhead = '//# allFunctionsCalledOnLoad\n';

/** Rearranges the files of a browser build so that the first page loads sooner. */
export function speedUpStart(folder: string) {
  const scripts = join(folder, scriptsPath);
  const read = (name: string) => readFileSync(join(scripts, name), 'utf8');
  const write = (name: string, text: string) => writeFileSync(join(scripts, name), text);
  const names = readdirSync(scripts);
  for (const start of ['screens-', 'HomeScreen-']) {
    const files = names.filter((name) => name.startsWith(start));
    if (!files.length) throw new Error(`The build has no file ${start}…: which files have the first screens now?`);
    for (const name of files) write(name, compileAhead + read(name));
  }

  const page = join(folder, 'index.html');
  const exported = readFileSync(page, 'utf8');
  // Libraries have files named `index-…` too: the page names the app's.
  const main = names.find((name) => name.startsWith('index-') && exported.includes(name));
  if (!main) throw new Error('The page names no file of the app');
  const pieces = split(read(main));
  const firstCall = pieces.findIndex((code) => code.startsWith('__r('));
  if (firstCall < 0) throw new Error('Metro starts the app in an unknown way');
  // Two halves are compiled in parallel; more parts gain nothing.
  const modules = pieces.slice(0, firstCall).join('\n');
  const middle = modules.indexOf('\n__d(', modules.length / 2);
  if (middle < 0) throw new Error('Metro writes modules in an unknown form');
  const files = Object.entries({
    main1: compileAhead + modules.slice(0, middle),
    main2: compileAhead + modules.slice(middle),
    start: pieces.slice(firstCall).join('\n'),
  }).map(([part, text]) => [main.replace('index', part), text] as const);
  rmSync(join(scripts, main));
  files.forEach(([name, text]) => write(name, text));

  const tags = files.map(([name]) => `<script src="${scriptsPath}${name}" defer></script>`);

  const html = rewrite(exported, new RegExp(`<script[^>]*${main}[^>]*></script>`), tags.join(''));
  writeFileSync(page, html);
}
