import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

interface Module {
  code: string;
  /** The modules that it asks for, by their numbers. */
  needs: string[];
}

/** Each module is one call: `__d(function…, number, [numbers of what it needs])`. */
function modulesOf(text: string): Map<string, Module> {
  const modules = new Map<string, Module>();
  for (const code of text.split(/\n(?=__d\(|__r\(|\/\/# )/)) {
    const [, id, list] = /,(\d+),(\[[\d,]*\]|\{[^]*\})\);\s*$/.exec(code.startsWith('__d(') ? code : '') ?? [];
    if (!id || !list) continue;
    const needs = list.startsWith('[') ? list.matchAll(/(\d+)/g) : list.matchAll(/[{,]"?\d+"?:(\d+)/g);
    modules.set(id, { code, needs: [...needs].map(([, number]) => number!) });
  }
  return modules;
}

/**
 * The framework puts what several features share into a file that the first page loads, so that it would grow with each
 * feature. Here every feature gets its own copy: a module that's known already isn't defined again.
 */
export function giveFeaturesTheirOwnModules(folder: string) {
  const scripts = join(folder, '_expo/static/js/web');
  const names = readdirSync(scripts).filter((name) => name.endsWith('.js'));
  const common = names.find((name) => name.startsWith('__common-'));
  if (!common) return;

  const read = (name: string) => readFileSync(join(scripts, name), 'utf8');
  const shared = modulesOf(read(common));
  // Names stand for contents, which now depend on the shared modules too.
  const tag = common.slice('__common-'.length).slice(0, 8);
  const rename = (text: string) => text.replace(/(-[0-9a-f]{32})(?=\.js)/g, `$1-${tag}`);

  for (const name of names) {
    const text = read(name);
    const wanted = new Set<string>();
    const want = (id: string) => {
      if (!shared.has(id) || wanted.has(id)) return;
      wanted.add(id);
      shared.get(id)!.needs.forEach(want);
    };
    if (name !== common) modulesOf(text).forEach(({ needs }) => needs.forEach(want));
    const copies = [...wanted].map((id) => `${shared.get(id)!.code}\n`).join('');
    rmSync(join(scripts, name));
    if (name !== common) writeFileSync(join(scripts, rename(name)), copies + rename(text));
  }

  const page = join(folder, 'index.html');
  writeFileSync(
    page,
    rename(readFileSync(page, 'utf8').replace(new RegExp(`<script[^>]*${common}[^>]*></script>`), '')),
  );
}
