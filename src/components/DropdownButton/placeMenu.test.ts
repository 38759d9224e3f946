import { placeMenu } from './placeMenu';

const window = { width: 390, height: 800 };
const menu = { width: 200, height: 120 };
const plain = { toRight: false, isHeader: false };
const button = (x: number, y: number) => ({ x, y, width: 30, height: 30 });

test.each([
  ['under its button, at the right edges', button(336, 100), menu, plain, { y: 134, right: 24 }],
  ['at the left edges', button(40, 100), menu, { toRight: true, isHeader: false }, { y: 134, left: 40 }],
  ['of a header', button(300, 10), menu, { toRight: false, isHeader: true }, { y: 44, right: 16 }],
  ['above a button that stands low', button(336, 740), menu, plain, { y: 616, right: 24 }],
  [
    'over a button with room on neither side',
    button(336, 400),
    { width: 200, height: 700 },
    plain,
    { y: 92, right: 24 },
  ],
  ['inside the left edge of the window', button(60, 100), menu, plain, { y: 134, right: 182 }],
  ['inside its right edge', button(330, 100), menu, { toRight: true, isHeader: false }, { y: 134, left: 182 }],
])('a menu opens %s', (_, frame, size, options, place) => {
  expect(placeMenu(frame, size, window, options)).toEqual(place);
});
