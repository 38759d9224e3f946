// Only the Latin characters, a twentieth of the size of the phones' files.
import Regular from '@fontsource/poppins/files/poppins-latin-400-normal.woff2';
import Medium from '@fontsource/poppins/files/poppins-latin-500-normal.woff2';
import SemiBold from '@fontsource/poppins/files/poppins-latin-600-normal.woff2';
import Bold from '@fontsource/poppins/files/poppins-latin-700-normal.woff2';
import { iconFaces } from './icons/faces.generated';
import type { FontFamily } from './types';

const face = (family: string, file: string, rules: string) =>
  `@font-face{font-family:"${family}";src:url("${file}");${rules}}`;
const textFace = (weight: number, file: string) => face('Poppins', file, `font-weight:${weight};font-display:swap`);

// Until Poppins has loaded, text shows in the device's font.
const styleElement = document.createElement('style');
styleElement.textContent = [
  textFace(400, Regular),
  textFace(500, Medium),
  textFace(600, SemiBold),
  textFace(700, Bold),
  ...iconFaces.map(([family, file, range]) => face(family, file, `font-display:block;unicode-range:${range}`)),
  // Scaled to the width of Poppins, so that lines break at the same words before and after.
  '@font-face{font-family:"Until Poppins";src:local("Roboto"),local("Arial"),local("Liberation Sans");size-adjust:112%}',
].join('');
document.head.append(styleElement);

// Every first screen needs these fonts. If each were only fetched when a character needs it, each would cause another
// layout of the whole page.
for (const font of [
  '400 1em Poppins',
  '500 1em Poppins',
  '600 1em Poppins',
  '700 1em Poppins',
  '1em FontAwesome6Free-Solid',
]) {
  document.fonts.load(font).catch(() => {});
}

export const fontFamily: FontFamily = (name) => `"${name}","Until Poppins",System`;
