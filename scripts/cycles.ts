import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import ts from 'typescript';

/** The text of each file, by its path from the project's root. */
type Sources = Record<string, string>;

/** In the order in which Metro tries them. */
const suffixes = { ios: ['.ios', '.native', ''], android: ['.android', '.native', ''], web: ['.web', ''] };

function importsOnlyTypes(node: ts.ImportDeclaration | ts.ExportDeclaration) {
  if (ts.isExportDeclaration(node)) return node.isTypeOnly;
  const { isTypeOnly, name, namedBindings } = node.importClause ?? {};
  const names = !name && namedBindings && ts.isNamedImports(namedBindings) && namedBindings.elements;
  return isTypeOnly || (names && names.every((each) => each.isTypeOnly));
}

/** Returns the project's own modules that a file imports, statically or dynamically, without their extensions. */
function importedModules(file: string, text: string) {
  const specifiers: (ts.Node | undefined)[] = [];
  const visit = (node: ts.Node) => {
    if (ts.isImportDeclaration(node) || ts.isExportDeclaration(node)) {
      if (!importsOnlyTypes(node)) specifiers.push(node.moduleSpecifier);
    } else if (ts.isCallExpression(node) && node.expression.kind === ts.SyntaxKind.ImportKeyword) {
      specifiers.push(node.arguments[0]);
    }
    node.forEachChild(visit);
  };
  visit(ts.createSourceFile(file, text, ts.ScriptTarget.Latest));
  return specifiers.flatMap((node) => {
    const name = node && ts.isStringLiteral(node) ? node.text : '';
    if (name.startsWith('@/')) return `src/${name.slice(2)}`;
    return name.startsWith('.') ? posix.join(posix.dirname(file), name) : [];
  });
}

/**
 * Returns the import cycles on any platform, as "a → b → a". ESLint's rule for them takes minutes, and ignores `.web`
 * files.
 */
export function findCycles(sources: Sources) {
  const modules = new Map(Object.entries(sources).map(([file, text]) => [file, importedModules(file, text)]));
  const cycles = new Set<string>();

  for (const platformSuffixes of Object.values(suffixes)) {
    const endings = ['', '/index'].flatMap((index) =>
      platformSuffixes.flatMap((suffix) => [`${index}${suffix}.ts`, `${index}${suffix}.tsx`]),
    );
    const seen = new Set<string>();
    const follow = (file: string, path: string[]) => {
      if (path.includes(file)) cycles.add([...path.slice(path.indexOf(file)), file].join(' → '));
      if (seen.has(file)) return;
      seen.add(file);
      for (const name of modules.get(file)!) {
        const ending = endings.find((each) => modules.has(name + each));
        if (ending) follow(name + ending, [...path, file]);
      }
    };
    for (const file of modules.keys()) follow(file, []);
  }
  return [...cycles];
}

/** Modules whose paths differ only by case: macOS and Windows may import one in place of the other. */
export function findCaseClashes(files: string[]) {
  const modules = new Set(files.map((file) => file.replace(/(\/index)?(\.(ios|android|native|web))?\.tsx?$/, '')));
  const paths = [...modules].map((path) => path.toLowerCase());
  return [...modules].filter((_, index) => paths.indexOf(paths[index]!) !== paths.lastIndexOf(paths[index]!));
}

if (require.main === module) {
  const files = ['src', 'sandbox', 'scripts', 'e2e']
    .flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => `${folder}/${file}`))
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => file.replaceAll('\\', '/'));
  const clashes = findCaseClashes(files);
  if (clashes.length) {
    console.error(`Names that differ only by case:\n${clashes.join('\n')}`);
    process.exit(1);
  }
  const cycles = findCycles(Object.fromEntries(files.map((file) => [file, readFileSync(file, 'utf8')])));
  if (cycles.length) {
    // One wrong import can close many cycles.
    const shortest = cycles.sort((one, other) => one.length - other.length).slice(0, 3);
    console.error(`Import cycles:\n${shortest.join('\n')}`);
    process.exit(1);
  }
}
