import { processColor, type ColorValue } from 'react-native';

/** Whether dark text is easier to read on this colour than light text. */
export function isLightColor(color: ColorValue) {
  const rgb = Number(processColor(color));
  const [red, green, blue] = [(rgb >> 16) & 255, (rgb >> 8) & 255, rgb & 255];
  return (299 * red + 587 * green + 114 * blue) / 1000 >= 128;
}
