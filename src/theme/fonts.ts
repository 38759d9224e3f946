import { fontFamily } from '@/platform/fonts';
import { fontSizes, type FontSize } from './tokens';

interface Font {
  family: string;
  sizes: Record<FontSize, number>;
}

const text: Font = { family: fontFamily('Poppins'), sizes: fontSizes };

/**
 * The fonts that a retailer may choose for texts marked `alternative`. One with smaller letters than the others has
 * larger sizes.
 */
const alternatives = new Map<string, Font>([
  [
    'Creighton Pro',
    {
      // The app doesn't include this font yet, and the system's own would stand out.
      family: text.family,
      sizes: {
        xs: 13,
        sm: 15,
        md: 17,
        lg: 20,
        xl: 22,
        '2xl': 26,
        '3xl': 30,
        '4xl': 35,
        '5xl': 44,
        '6xl': 52,
        '7xl': 65,
        '8xl': 78,
      },
    },
  ],
]);

export const fontsOf = (alternativeFont?: string | null) => ({
  text,
  alternative: alternatives.get(alternativeFont ?? '') ?? text,
});
