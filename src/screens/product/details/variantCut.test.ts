/*
 * Checks where the tags are cut and which of them remain, using layouts made up by hand.
 */
import { cutIndexOf, variantsUntilCut } from './variantCut';

/**
 * Tags 100 wide that start 110 apart, in rows 44 high.
 */
const inRowsOfThree = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ x: (index % 3) * 110, y: Math.floor(index / 3) * 44, width: 100 }));

// Of ten tags, index 4 is the first in the second row to pass the middle: 110 + 100 is 210, beyond
// 195. With six, the cut would hide just one tag, so there is none.
test.each([
  [3, undefined],
  [6, undefined],
  [10, 4],
])('%i tags are cut at index %s', (count, cut) => expect(cutIndexOf(inRowsOfThree(count), 195)).toBe(cut));

// Variant 7 lies beyond the cut at 3 and takes the place of variant 3.
test.each([
  ['1', '0123'],
  ['7', '0127'],
])('with %s selected, the collapsed tags are %s', (selected, shown) => {
  const variants = [...'0123456789'].map((id) => ({ id }));
  expect(variantsUntilCut(variants, 3, selected)).toEqual([...shown].map((id) => ({ id })));
});
