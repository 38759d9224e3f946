import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import codes from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free.json';
import table from '../src/components/AwesomeIcon/glyphs.generated.json';
import { main } from './commands';

const subsetFont: (font: Buffer, text: string, options: object) => Promise<Buffer> = require('subset-font');

const source = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts';
const target = 'src/platform/fonts/icons';
const sets = {
  solid: ['FontAwesome6Free-Solid', 'FontAwesome6_Solid.ttf'],
  regular: ['FontAwesome6Free-Regular', 'FontAwesome6_Regular.ttf'],
  brands: ['FontAwesome6Brands-Regular', 'FontAwesome6_Brands.ttf'],
} as const;
const GLYPHS_PER_FILE = 200;
/** Browsers take the line height from the font file that has the space. */
const SPACE = 0x20;

/**
 * Returns the code points of all icons whose names are in quotes in the source files. A false match costs a few bytes,
 * a missed one a second file.
 */
function findUsedIcons() {
  const files = ['src', 'sandbox/data'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((name) => /(?<!\.test|\.stories|\.generated)\.tsx?$/.test(name))
      .map((name) => join(folder, name)),
  );
  const words = files.flatMap((file) => readFileSync(file, 'utf8').match(/(?<=['"])[a-z-]{2,}(?=['"])/g) ?? []);
  return new Set(words.map((word) => (codes as Record<string, number>)[word]));
}

const codesOf = (set: string) =>
  Object.entries(table)
    .filter(([names]) => names.split(',').includes(set))
    .flatMap(([, glyphs]) => glyphs.split('|').flatMap((glyph) => glyph.codePointAt(0) ?? []))
    .sort((a, b) => a - b);

const hex = (code: number) => code.toString(16);

/**
 * Splits each of the browser's icon fonts: one file has the icons that the code names. The others cover all icons by
 * ranges, and only load for an icon that the back end names.
 */
main(async () => {
  rmSync(target, { recursive: true, force: true });
  mkdirSync(target);
  const usedIcons = findUsedIcons();
  const faces: string[] = [];

  for (const [set, [family, file]] of Object.entries(sets)) {
    const font = readFileSync(join(source, file));
    const write = async (name: string, glyphs: number[], range: string) => {
      const subset = await subsetFont(font, String.fromCodePoint(...glyphs), { targetFormat: 'woff2' });
      writeFileSync(join(target, `${set}-${name}.woff2`), subset);
      faces.push(`  ['${family}', require('./${set}-${name}.woff2'), '${range}'],\n`);
    };
    const all = codesOf(set);
    for (let from = 0; from < all.length; from += GLYPHS_PER_FILE) {
      const glyphs = all.slice(from, from + GLYPHS_PER_FILE);
      await write(hex(glyphs[0]!), glyphs, `U+${hex(glyphs[0]!)}-${hex(glyphs.at(-1)!)}`);
    }
    // Last, because browsers take the last `@font-face` that has a glyph.
    const usedGlyphs = [SPACE, ...all.filter((code) => usedIcons.has(code))];
    await write('own', usedGlyphs, usedGlyphs.map((code) => `U+${hex(code)}`).join());
  }
  const list = `export const iconFaces: [family: string, file: string, range: string][] = [\n${faces.join('')}];\n`;
  writeFileSync(join(target, 'faces.generated.ts'), `// Written by scripts/iconFonts.ts.\n${list}`);
});
