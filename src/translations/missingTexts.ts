import pt from './pt.json';

const keysOf = (entry: string | object, path: string): string[] =>
  typeof entry === 'string'
    ? [path]
    : [
        ...(Array.isArray(entry) ? [path] : []),
        ...Object.entries(entry).flatMap(([name, inner]) => keysOf(inner, `${path}.${name}`)),
      ];

const keys = new Set(Object.entries(pt).flatMap(([group, entry]) => keysOf(entry, group)));

// A key stands in quotes or as plain text between tags. One that ends in a dot or continues with a value is a prefix.
const KEY = new RegExp(
  `(?<=['"\`]|(?:[^=]>|})\\s*)(?:${Object.keys(pt).join('|')})\\.[\\w.]*(?=(['"\`]|\\$\\{|\\s*[<{]))`,
  'g',
);

/** Returns the keys in a source file for which the catalogue has no text, each with its line. */
export const missingTexts = (source: string) =>
  [...source.matchAll(KEY)]
    .filter(([key, end]) =>
      end === '${' || key.endsWith('.') ? ![...keys].some((existing) => existing.startsWith(key)) : !keys.has(key),
    )
    .map(({ index, 0: key }) => ({ key, line: source.slice(0, index).split('\n').length }));
