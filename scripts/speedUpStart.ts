import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { rewrite, scriptsPath, splitBundle } from './copySharedModules';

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
  for (const prefix of ['screens-', 'HomeScreen-']) {
    const files = names.filter((name) => name.startsWith(prefix));
    if (!files.length) throw new Error(`The build has no file ${prefix}…: which files contain the first screens now?`);
    for (const name of files) write(name, compileAhead + read(name));
  }

  const page = join(folder, 'index.html');
  const exported = readFileSync(page, 'utf8');
  // Libraries have files named `index-…` too: the page names the app's.
  const main = names.find((name) => name.startsWith('index-') && exported.includes(name));
  if (!main) throw new Error("index.html doesn't load the app's own file, index-….js");
  const pieces = splitBundle(read(main));
  const firstCall = pieces.findIndex((code) => code.startsWith('__r('));
  if (firstCall < 0) throw new Error('Metro has changed how it starts the app: there is no __r call');
  // Two halves are compiled in parallel; more parts gain nothing.
  const modules = pieces.slice(0, firstCall).join('\n');
  const middle = modules.indexOf('\n__d(', modules.length / 2);
  if (middle < 0) throw new Error('Metro has changed the format of its modules');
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
