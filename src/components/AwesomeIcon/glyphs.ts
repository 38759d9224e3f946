import { fontFamily } from '@/platform/fonts';
import table from './glyphs.generated.json';

const fonts = {
  solid: 'FontAwesome6Free-Solid',
  regular: 'FontAwesome6Free-Regular',
  brands: 'FontAwesome6Brands-Regular',
} as const;

export type IconType = keyof typeof fonts;

/**
 * Returns the glyph of an icon, or a solid "circle-exclamation" if its type lacks it. The table's strings are searched
 * as they are: start-up shows some twenty icons, and a map of them all would take longer to build.
 */
export function findGlyph(icon: string, type: IconType): { fontFamily: string; text: string } {
  for (const [sets, glyphs] of Object.entries(table)) {
    const index = sets.split(',').includes(type) ? glyphs.indexOf(` ${icon} `) : -1;
    if (index < 0) continue;
    const start = glyphs.lastIndexOf('|', index) + 1;
    return { fontFamily: fontFamily(fonts[type]), text: String.fromCodePoint(glyphs.codePointAt(start)!) };
  }
  return findGlyph('circle-exclamation', 'solid');
}
