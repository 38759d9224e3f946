// The letters of western languages only: a twentieth of the phones' files.
import Regular from '@fontsource/poppins/files/poppins-latin-400-normal.woff2';
import Medium from '@fontsource/poppins/files/poppins-latin-500-normal.woff2';
import SemiBold from '@fontsource/poppins/files/poppins-latin-600-normal.woff2';
import Bold from '@fontsource/poppins/files/poppins-latin-700-normal.woff2';
import { iconFaces } from './icons/faces.generated';
import type { FontFamily } from './types';

const face = (family: string, file: string, rules: string) =>
  `@font-face{font-family:"${family}";src:url("${file}");${rules}}`;
const text = (weight: number, file: string) => face('Poppins', file, `font-weight:${weight};font-display:swap`);

// The browser fetches a file when the first letter asks for it, and shows texts in the device's font until then.
const sheet = document.createElement('style');
sheet.textContent = [
  text(400, Regular),
  text(500, Medium),
  text(600, SemiBold),
  text(700, Bold),
  ...iconFaces.map(([family, file, range]) => face(family, file, `font-display:block;unicode-range:${range}`)),
  // As wide as Poppins, so that lines break at the same words before and after.
  '@font-face{font-family:"Until Poppins";src:local("Roboto"),local("Arial"),local("Liberation Sans");size-adjust:112%}',
].join('');
document.head.append(sheet);

export const fontFamily: FontFamily = (name) => `"${name}","Until Poppins",System`;
