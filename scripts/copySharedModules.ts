import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

interface Module {
  id: string;
  code: string;
  /** The ids of the modules that must be defined before it runs. */
  needs: string[];
  /** The ids of the modules that it loads lazily, with `import()`. */
  loads: string[];
}

export const scriptsPath = '/_expo/static/js/web/';

/**
 * Parses a module, which is one call: `__d(function…, id, [ids of its dependencies])`. If it loads files lazily, an
 * object with the ids and the files' paths replaces the list.
 */
function parse(code: string): Module | undefined {
  if (!code.startsWith('__d(')) return;
  const [, id, list] = /,(\d+),(\[[\d,]*\]|\{[^]*\})\);\s*$/.exec(code) ?? [];
  if (!id || !list) throw new Error(`Metro has changed the format of its modules: ${code.slice(-100)}`);
  const all = [...list.matchAll(list.startsWith('[') ? /(\d+)/g : /[{,]"?\d+"?:(\d+)/g)].map(([, number]) => number!);
  const loads = [...code.matchAll(/\((\w+)\[(\d+)\],\1\.paths/g)].map(([, , position]) => all[Number(position)]!);
  return { id, code, needs: all.filter((number) => !loads.includes(number)), loads };
}

export const splitBundle = (text: string) => text.split(/\n(?=__d\(|__r\(|\/\/# )/);

/** Like `replace`, but throws if there's no match, because Metro's output must have changed. */
export function rewrite(text: string, pattern: RegExp, replacement: string | ((found: string) => string)) {
  if (!pattern.test(text)) throw new Error(`The build has no ${pattern} in: …${text.slice(-200)}`);
  return text.replace(pattern, replacement as string);
}

/**
 * Gives each file its own copies of the modules that several features share. Expo puts those into one file, which the
 * first page loads and which would grow with each feature. Copies do no harm: a module that's already defined isn't
 * defined again.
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

  const sharedIds = new Set(splitBundle(read(common)).flatMap((code) => parse(code)?.id ?? []));
  const partIds = new Set<string>();
  /** Adds the paths of shared modules that the module loads lazily: each of those gets a file of its own. */
  const addPaths = (code: string) => {
    const lazyIds = parse(code)?.loads.filter((id) => sharedIds.has(id)) ?? [];
    if (!lazyIds.length) return code;
    lazyIds.forEach((id) => partIds.add(id));
    const paths = lazyIds.map((id) => `"${id}":"${scriptsPath}part${id}-${tag}.js"`).join();
    // If everything that the module loads lazily is shared, its dependencies are still a plain list.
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
    splitBundle(read(common)).flatMap((code) => {
      const module = parse(addPaths(code));
      return module ? [[module.id, module] as const] : [];
    }),
  );
  const copiesFor = (needs: string[]) => {
    const included = new Set<string>();
    const include = (id: string) => {
      if (!shared.has(id) || included.has(id)) return;
      included.add(id);
      shared.get(id)!.needs.forEach(include);
    };
    needs.forEach(include);
    return rename([...included].map((id) => `${shared.get(id)!.code}\n`).join(''));
  };

  for (const name of names) {
    const modules = splitBundle(read(name)).map(addPaths);
    rmSync(join(scripts, name));
    if (name === common) continue;
    const copies = copiesFor(modules.flatMap((code) => parse(code)?.needs ?? []));
    writeFileSync(join(scripts, rename(name)), copies + rename(modules.join('\n')));
  }
  for (const id of partIds) writeFileSync(join(scripts, `part${id}-${tag}.js`), copiesFor([id]));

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
      .map((name) => [
        name,
        splitBundle(readFileSync(join(scripts, name), 'utf8')).flatMap((code) => parse(code) ?? []),
      ]),
  );
  const idsIn = (name = '') => files.get(name)?.map(({ id }) => id) ?? [];
  const pageIds = [...files.keys()].filter((name) => page.includes(name)).flatMap((name) => idsIn(name));

  for (const [name, modules] of files) {
    const available = new Set([...pageIds, ...idsIn(name)]);
    for (const { id, code, needs, loads } of modules) {
      const fileOf = (lazyId: string) => new RegExp(`[{,]"?${lazyId}"?:"${scriptsPath}([^"]+)"`).exec(code)?.[1];
      const missing = [...needs, ...loads.filter((lazyId) => !idsIn(fileOf(lazyId)).includes(lazyId))].find(
        (needed) => !available.has(needed),
      );
      if (missing) throw new Error(`${name} lacks module ${missing}, which module ${id} needs`);
    }
  }
}
