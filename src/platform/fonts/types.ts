/** The families that the app brings along. */
export type FontName = 'Poppins' | 'FontAwesome6Free-Solid' | 'FontAwesome6Free-Regular' | 'FontAwesome6Brands-Regular';

/** A family as a style takes it. */
export type FontFamily = (name: FontName | (string & {})) => string;
