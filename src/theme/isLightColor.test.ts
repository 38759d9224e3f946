/*
 * Hex, named and rgb() colours are covered; pure blue weighs only about 29 of 255.
 */
import { isLightColor } from './isLightColor';

test.each([
  ['#ffffff', true],
  ['white', true],
  ['#f2a900', true],
  ['#0b6b3a', false],
  ['rgb(0, 0, 255)', false],
])('%s is light: %s', (color, isLight) => expect(isLightColor(color)).toBe(isLight));
