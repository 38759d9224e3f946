import { processColor, type ColorValue } from 'react-native';

/** Returns a colour's brightness, from 0 for black to 255 for white. */
export function brightnessOf(color: ColorValue) {
  const rgb = Number(processColor(color));
  const [red, green, blue] = [(rgb >> 16) & 255, (rgb >> 8) & 255, rgb & 255];
  return (299 * red + 587 * green + 114 * blue) / 1000;
}

/** Whether dark text is easier to read on this colour than light text. */
export const isLightColor = (color: ColorValue) => brightnessOf(color) >= 128;
