/*
 * Checks where placeMenu puts a menu in a window of 390 by 800, with the button, the menu's size
 * and the options varied from row to row.
 */
import { placeMenu } from './placeMenu';

const window = { width: 390, height: 800 };
const menu = { width: 200, height: 120 };
const plain = { toRight: false, isHeader: false };
const button = (x: number, y: number) => ({ x, y, width: 30, height: 30 });

// In the row for the left edge, the right offset would be 390 - 30 - 60 = 300, but a menu of 200
// fits only up to 390 - 8 - 200 = 182.
test.each([
  ['below its button, aligned to the right', button(336, 100), menu, plain, { y: 134, right: 24 }],
  ['aligned to the left', button(40, 100), menu, { toRight: true, isHeader: false }, { y: 134, left: 40 }],
  [
    'at a fixed distance from the side in a header',
    button(300, 10),
    menu,
    { toRight: false, isHeader: true },
    { y: 44, right: 16 },
  ],
  ['above a button near the bottom', button(336, 740), menu, plain, { y: 616, right: 24 }],
  [
    'over a button with room neither above nor below',
    button(336, 400),
    { width: 200, height: 700 },
    plain,
    { y: 92, right: 24 },
  ],
  ['inside the left edge of the window', button(60, 100), menu, plain, { y: 134, right: 182 }],
  ['inside its right edge', button(330, 100), menu, { toRight: true, isHeader: false }, { y: 134, left: 182 }],
])('a menu opens %s', (_, frame, size, options, position) => {
  expect(placeMenu(frame, size, window, options)).toEqual(position);
});
