import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

interface Module {
  id: string;
  code: string;
  /** The ids of the modules that it needs at once. */
  needs: string[];
  /** The ids of the modules that it loads lazily. */
  loads: string[];
}

export const scriptsPath = '/_expo/static/js/web/';

/**
 * Each module is one call: `__d(function…, id, [ids of its dependencies])`. The list may also be an object with paths.
 */
function parse(code: string): Module | undefined {
  if (!code.startsWith('__d(')) return;
  const [, id, list] = /,(\d+),(\[[\d,]*\]|\{[^]*\})\);\s*$/.exec(code) ?? [];
  if (!id || !list) throw new Error(`Metro writes modules in an unknown form: ${code.slice(-100)}`);
  const all = [...list.matchAll(list.startsWith('[') ? /(\d+)/g : /[{,]"?\d+"?:(\d+)/g)].map(([, number]) => number!);
  const loads = [...code.matchAll(/\((\w+)\[(\d+)\],\1\.paths/g)].map(([, , position]) => all[Number(position)]!);
  return { id, code, needs: all.filter((number) => !loads.includes(number)), loads };
}

export const split = (text: string) => text.split(/\n(?=__d\(|__r\(|\/\/# )/);

/** Like `replace`, but throws if there's no match, because Metro's output must have changed. */
export function rewrite(text: string, pattern: RegExp, by: string | ((found: string) => string)) {
  if (!pattern.test(text)) throw new Error(`The build has no ${pattern} in: …${text.slice(-200)}`);
  return text.replace(pattern, by as string);
}

/**
 * Expo puts modules that several features share into a file that the first page loads, which would grow with each
 * feature. Here every file gets its own copies instead: a module that's already defined isn't defined again.
 */
export function copySharedModules(folder: string) {
  const scripts = join(folder, scriptsPath);
  const names = readdirSync(scripts).filter((name) => name.endsWith('.js'));
  const common = names.find((name) => name.startsWith('__common-'));
  if (!common) return;

  const read = (name: string) => readFileSync(join(scripts, name), 'utf8');
  // File names contain a hash of the content, which now depends on the shared modules too.
  const tag = common.slice('__common-'.length).slice(0, 8);
  const rename = (text: string) => text.replace(/(-[0-9a-f]{32})(?=\.js)/g, `$1-${tag}`);

  const isShared = new Set(split(read(common)).flatMap((code) => parse(code)?.id ?? []));
  const parts = new Set<string>();
  /** A shared module that's loaded lazily gets a file of its own, whose path its importers must know. */
  const addPaths = (code: string) => {
    const late = parse(code)?.loads.filter((id) => isShared.has(id)) ?? [];
    if (!late.length) return code;
    late.forEach((id) => parts.add(id));
    const paths = late.map((id) => `"${id}":"${scriptsPath}part${id}-${tag}.js"`).join();
    // A module without lazy dependencies has a plain list.
    const withPaths = code.replace(/,\[([\d,]*)\]\);(\s*)$/, (_, list: string, end: string) => {
      const numbers = list.split(',').map((number, position) => `${position}:${number}`);
      return `,{${numbers.join()},"paths":{}});${end}`;
    });
    return rewrite(withPaths, /"?paths"?:\{(?=[^{]*$)/, (start) => `${start}${paths},`).replace(
      /,\}(?=\}\);\s*$)/,
      '}',
    );
  };

  const shared = new Map(
    split(read(common)).flatMap((code) => {
      const module = parse(addPaths(code));
      return module ? [[module.id, module] as const] : [];
    }),
  );
  const copiesFor = (needs: string[]) => {
    const wanted = new Set<string>();
    const want = (id: string) => {
      if (!shared.has(id) || wanted.has(id)) return;
      wanted.add(id);
      shared.get(id)!.needs.forEach(want);
    };
    needs.forEach(want);
    return rename([...wanted].map((id) => `${shared.get(id)!.code}\n`).join(''));
  };

  for (const name of names) {
    const modules = split(read(name)).map(addPaths);
    rmSync(join(scripts, name));
    if (name === common) continue;
    const copies = copiesFor(modules.flatMap((code) => parse(code)?.needs ?? []));
    writeFileSync(join(scripts, rename(name)), copies + rename(modules.join('\n')));
  }
  for (const id of parts) writeFileSync(join(scripts, `part${id}-${tag}.js`), copiesFor([id]));

  const page = join(folder, 'index.html');
  const script = new RegExp(`<script[^>]*${common}[^>]*></script>`);
  writeFileSync(page, rename(rewrite(readFileSync(page, 'utf8'), script, '')));
}

/** Checks that each file finds all its modules, even if it's the first one to load after the page's own. */
export function checkModules(folder: string) {
  const scripts = join(folder, scriptsPath);
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const files = new Map(
    readdirSync(scripts)
      .filter((name) => name.endsWith('.js'))
      .map((name) => [name, split(readFileSync(join(scripts, name), 'utf8')).flatMap((code) => parse(code) ?? [])]),
  );
  const idsIn = (name = '') => files.get(name)?.map(({ id }) => id) ?? [];
  const first = [...files.keys()].filter((name) => page.includes(name)).flatMap((name) => idsIn(name));

  for (const [name, modules] of files) {
    const known = new Set([...first, ...idsIn(name)]);
    for (const { id, code, needs, loads } of modules) {
      const fileOf = (late: string) => new RegExp(`[{,]"?${late}"?:"${scriptsPath}([^"]+)"`).exec(code)?.[1];
      const lacking = [...needs, ...loads.filter((late) => !idsIn(fileOf(late)).includes(late))].find(
        (each) => !known.has(each),
      );
      if (lacking) throw new Error(`${name} lacks module ${lacking}, which module ${id} needs`);
    }
  }
}
