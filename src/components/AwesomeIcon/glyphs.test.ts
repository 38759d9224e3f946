/*
 * Checks which font and code point an icon name and a set lead to, including names that the set
 * lacks.
 */
import { findGlyph, type IconType } from './glyphs';

/**
 * What a failed lookup gives: the solid "circle-exclamation".
 */
const unknown = ['FontAwesome6Free-Solid', 'f06a'];

test.each<[string, IconType, string[]]>([
  ['bell', 'solid', ['FontAwesome6Free-Solid', 'f0f3']],
  ['bell', 'regular', ['FontAwesome6Free-Regular', 'f0f3']],
  ['whatsapp', 'brands', ['FontAwesome6Brands-Regular', 'f232']],
  ['shopping-cart', 'solid', ['FontAwesome6Free-Solid', 'f07a']],
  ['whatsapp', 'solid', unknown],
  ['cart-shopping', 'regular', unknown],
  ['no such icon', 'solid', unknown],
  ['constructor', 'solid', unknown],
  ['bell', 'duotone' as IconType, unknown],
])('the glyph of "%s" in the %s set', (icon, type, expected) => {
  const { fontFamily, text } = findGlyph(icon, type);
  // Compared in hex, since the glyphs are private-use characters that a failure message couldn't
  // show.
  expect([fontFamily, text.codePointAt(0)!.toString(16)]).toEqual(expected);
});
