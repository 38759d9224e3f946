import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

interface Module {
  id: string;
  code: string;
  /** What it asks for at once, by number. */
  needs: string[];
  /** What it loads when it's wanted. */
  loads: string[];
}

export const address = '/_expo/static/js/web/';

/** Each module is one call: `__d(function…, number, [numbers of what it asks for])`, the list also as a record with paths. */
function parse(code: string): Module | undefined {
  if (!code.startsWith('__d(')) return;
  const [, id, list] = /,(\d+),(\[[\d,]*\]|\{[^]*\})\);\s*$/.exec(code) ?? [];
  if (!id || !list) throw new Error(`Metro writes modules in a new form: ${code.slice(-100)}`);
  const all = [...list.matchAll(list.startsWith('[') ? /(\d+)/g : /[{,]"?\d+"?:(\d+)/g)].map(([, number]) => number!);
  const loads = [...code.matchAll(/\((\w+)\[(\d+)\],\1\.paths/g)].map(([, , position]) => all[Number(position)]!);
  return { id, code, needs: all.filter((number) => !loads.includes(number)), loads };
}

export const split = (text: string) => text.split(/\n(?=__d\(|__r\(|\/\/# )/);

/** As `replace`, but a build that has changed its form must not pass unchanged. */
export function rewrite(text: string, pattern: RegExp, by: string | ((found: string) => string)) {
  if (!pattern.test(text)) throw new Error(`The build has no ${pattern} in: …${text.slice(-200)}`);
  return text.replace(pattern, by as string);
}

/**
 * Expo puts what several features share into a file that the first page loads, so that it would grow with each
 * feature. Here every file gets its own copy of what it asks for: a module that's known already isn't defined again.
 */
export function giveFeaturesTheirOwnModules(folder: string) {
  const scripts = join(folder, address);
  const names = readdirSync(scripts).filter((name) => name.endsWith('.js'));
  const common = names.find((name) => name.startsWith('__common-'));
  if (!common) return;

  const read = (name: string) => readFileSync(join(scripts, name), 'utf8');
  // Names stand for contents, which now depend on the shared modules too.
  const tag = common.slice('__common-'.length).slice(0, 8);
  const rename = (text: string) => text.replace(/(-[0-9a-f]{32})(?=\.js)/g, `$1-${tag}`);

  const isShared = new Set(split(read(common)).flatMap((code) => parse(code)?.id ?? []));
  const parts = new Set<string>();
  /** What is shared and loaded late gets a file of its own, which its user must know. */
  const tellPaths = (code: string) => {
    const late = parse(code)?.loads.filter((id) => isShared.has(id)) ?? [];
    if (!late.length) return code;
    late.forEach((id) => parts.add(id));
    const paths = late.map((id) => `"${id}":"${address}part${id}-${tag}.js"`).join();
    // A module that loads nothing else has a plain list.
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
      const module = parse(tellPaths(code));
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
    const modules = split(read(name)).map(tellPaths);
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

/** Whichever file is loaded first after the page's own, it must find all that it asks for. */
export function checkModules(folder: string) {
  const scripts = join(folder, address);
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
      const fileOf = (late: string) => new RegExp(`[{,]"?${late}"?:"${address}([^"]+)"`).exec(code)?.[1];
      const lacking = [...needs, ...loads.filter((late) => !idsIn(fileOf(late)).includes(late))].find(
        (each) => !known.has(each),
      );
      if (lacking) throw new Error(`${name} lacks module ${lacking}, which module ${id} asks for`);
    }
  }
}
