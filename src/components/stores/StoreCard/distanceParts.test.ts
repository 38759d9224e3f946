/*
 * Checks the step from metres to kilometres just above 1000 m, and the rounding.
 */
import { distanceParts } from './distanceParts';

test.each([
  [1, '1 m'],
  [1000, '1000 m'],
  [1001, '1 km'],
  [1500, '2 km'],
])('%i metres are shown as %s', (metres, text) => expect(distanceParts(metres).join(' ')).toBe(text));
