/*
 * Checks the column count around the breakpoints, with a gap of 16, and the split into rows.
 */
import { columnsIn, rowsOf } from './columns';

// For example, (768 + 16) / (150 + 16) is 4.7, so 4 columns fit. Cells of 130 would give 5, so
// this case also pins down the wider cell.
test.each([
  [320, 2],
  [390, 2],
  [480, 3],
  [768, 4],
  [1200, 7],
])('a window of %i has %i columns', (width, columns) => expect(columnsIn(width, 16)).toBe(columns));

test('rows keep the order of the items', () => {
  expect(rowsOf([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
  expect(rowsOf([], 3)).toEqual([]);
});
