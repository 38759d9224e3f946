/*
 * Checks that a tap made at one quantity has the right effect on another that the cart holds by
 * then, for products sold by the unit and by weight.
 */
import { rebaseQuantity, stepSizes } from './steps';

const units = {};
const weighed = { initialWeight: 0.3, incrementalWeight: 0.15 };

// From 0 to 0.3 counts as one step, so 0.6 becomes 0.75, not 0.9.
test.each([
  ['a plus', units, 0, 1, 5, 6],
  ['a quantity chip', units, 0, 3, 5, 8],
  ['a minus from an outdated quantity', units, 1, 0, 5, 4],
  ['a plus on a line that was removed meanwhile', units, 2, 3, 0, 1],
  ['the first weight', weighed, 0, 0.3, 0.6, 0.75],
  ['a further weight', weighed, 0.3, 0.45, 0.75, 0.9],
  ['a further weight on a line that was removed meanwhile', weighed, 0.3, 0.45, 0, 0.3],
  ['a minus from the first weight', weighed, 0.3, 0, 0.45, 0.3],
  ['a minus to below the first weight', weighed, 0.6, 0.45, 0.3, 0],
])('%s of %j from %d to %d, applied to %d, gives %d', (_, product, from, to, actual, expected) =>
  expect(rebaseQuantity(actual, { from, to }, stepSizes(product))).toBe(expected),
);
