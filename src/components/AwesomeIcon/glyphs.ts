import { fontFamily } from '@/platform/fonts';
import table from './glyphs.generated.json';

const fonts = {
  solid: 'FontAwesome6Free-Solid',
  regular: 'FontAwesome6Free-Regular',
  brands: 'FontAwesome6Brands-Regular',
} as const;

export type IconType = keyof typeof fonts;

/**
 * An icon that its set lacks is drawn as a solid "circle-exclamation". The table is searched as the text that it is:
 * a start shows some twenty icons, and a map of all would take longer to make.
 */
export function findGlyph(icon: string, type: IconType): { fontFamily: string; text: string } {
  for (const [sets, glyphs] of Object.entries(table)) {
    const place = sets.split(',').includes(type) ? glyphs.indexOf(` ${icon} `) : -1;
    if (place < 0) continue;
    const start = glyphs.lastIndexOf('|', place) + 1;
    return { fontFamily: fontFamily(fonts[type]), text: String.fromCodePoint(glyphs.codePointAt(start)!) };
  }
  return findGlyph('circle-exclamation', 'solid');
}
