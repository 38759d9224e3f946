/** The font families that are part of the app. */
export type FontName = 'Poppins' | 'FontAwesome6Free-Solid' | 'FontAwesome6Free-Regular' | 'FontAwesome6Brands-Regular';

/** Returns a style's `fontFamily` for a font. */
export type FontFamily = (name: FontName | (string & {})) => string;
