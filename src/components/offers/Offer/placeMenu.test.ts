/*
 * Checks that the menu flips to the other side of the finger when it would come too close to the
 * right or bottom edge.
 */
import { placeMenu } from './placeMenu';

const menu = { width: 150, height: 100 };

test.each([
  ['in the middle', [100, 300], { left: 100, top: 300 }],
  ['at the right edge', [380, 300], { left: 230, top: 300 }],
  ['near the bottom', [100, 680], { left: 100, top: 580 }],
  ['in the corner', [380, 800], { left: 230, top: 700 }],
] as const)('after a press %s of the window, the menu fits into it', (_, press, position) =>
  expect(placeMenu(press, menu, { width: 390, height: 844 })).toEqual(position),
);

// From 140 the menu would reach 440, past 374, so it flips to 140 - 300 = -160, which is raised to
// 0.
test('a wide menu stays inside the window', () =>
  expect(placeMenu([140, 50], { width: 300, height: 100 }, { width: 390, height: 844 })).toEqual({ left: 0, top: 50 }));
