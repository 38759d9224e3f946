/*
 * Checks the step arithmetic and the chip texts without rendering anything.
 */
import { stepDown, suggestionsOf } from './steps';

// A step down that would end below the first step leads to 0: from 2, with a first step of 2, it
// skips 1.
test.each([
  [2, 2, 1, 0],
  [3, 2, 1, 2],
  [0.45, 0.3, 0.15, 0.3],
  [0.2, 0.5, 0.25, 0],
])(
  'from %d, with a first step of %d and further steps of %d, a step down leads to %d',
  (quantity, first, next, expected) => expect(stepDown(quantity, first, next)).toBe(expected),
);

// Equal texts aren't merged: two quantities of 3 give two chips.
test.each([
  [[3, 5, 10], 'un', 'sm', ['+3', '+5', '+10']],
  [[0.15 * 3, 0.75, 1.5], 'kg', 'sm', ['+0.5kg', '+0.8kg']],
  [[3, 0.1 * 30], 'un', 'md', ['+3un', '+3un']],
] as const)('the chips for %j in "%s" and size "%s" read %j', (quantities, unit, size, texts) =>
  expect(suggestionsOf([...quantities], unit, size).map(({ text }) => text)).toEqual(texts),
);
