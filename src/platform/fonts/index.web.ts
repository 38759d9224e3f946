// The letters of western languages only: a twentieth of the phones' files.
import Regular from '@fontsource/poppins/files/poppins-latin-400-normal.woff2';
import Medium from '@fontsource/poppins/files/poppins-latin-500-normal.woff2';
import SemiBold from '@fontsource/poppins/files/poppins-latin-600-normal.woff2';
import Bold from '@fontsource/poppins/files/poppins-latin-700-normal.woff2';
import IconBrands from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome6_Brands.ttf';
import IconRegular from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome6_Regular.ttf';
import IconSolid from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome6_Solid.ttf';
import type { FontFamily, FontName } from './types';

const face = (family: FontName, file: string, rules: string) =>
  `@font-face{font-family:"${family}";src:url("${file}");${rules}}`;
const text = (weight: number, file: string) => face('Poppins', file, `font-weight:${weight};font-display:swap`);
const icons = (family: FontName, file: string) => face(family, file, 'font-display:block');

// The browser fetches a file when the first letter asks for it, and shows texts in the device's font until then.
const sheet = document.createElement('style');
sheet.textContent = [
  text(400, Regular),
  text(500, Medium),
  text(600, SemiBold),
  text(700, Bold),
  icons('FontAwesome6Free-Solid', IconSolid),
  icons('FontAwesome6Free-Regular', IconRegular),
  icons('FontAwesome6Brands-Regular', IconBrands),
  // As wide as Poppins, so that lines break at the same words before and after.
  '@font-face{font-family:"Until Poppins";src:local("Roboto"),local("Arial"),local("Liberation Sans");size-adjust:112%}',
].join('');
document.head.append(sheet);

export const fontFamily: FontFamily = (name) => `"${name}","Until Poppins",System`;
