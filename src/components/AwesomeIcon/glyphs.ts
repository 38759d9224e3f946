import codes from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free.json';
import names from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free_meta.json';
import { fontFamily } from '@/platform/fonts';

export type IconType = 'solid' | 'regular' | 'brands';
export type FindGlyph = (icon: string, type: IconType) => { fontFamily: string; text: string };

const codeOf = new Map<string, number>(Object.entries(codes));
// By code instead of name: the lists hold today's names only, and an older name has the code of its successor.
const codesOf = (list: string[]) => new Set(list.map((name) => codeOf.get(name)));

const sets = new Map([
  ['solid', { fontFamily: fontFamily('FontAwesome6Free-Solid'), codes: codesOf(names.solid) }],
  ['regular', { fontFamily: fontFamily('FontAwesome6Free-Regular'), codes: codesOf(names.regular) }],
  ['brands', { fontFamily: fontFamily('FontAwesome6Brands-Regular'), codes: codesOf(names.brands) }],
]);

/** An icon that its set lacks is drawn as a solid "circle-exclamation". */
export const findGlyph: FindGlyph = (icon, type) => {
  const set = sets.get(type);
  const code = codeOf.get(icon);
  if (!set || !code || !set.codes.has(code)) return findGlyph('circle-exclamation', 'solid');
  return { fontFamily: set.fontFamily, text: String.fromCodePoint(code) };
};
