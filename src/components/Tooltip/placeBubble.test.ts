/*
 * Tries each place a bubble can take, with a trigger of 20 × 20 and a window 390 wide.
 */
import { placeBubble } from './placeBubble';

// In the last row no side fits: above, the top would be 4 - 40 - 4 = -40; to the right, the bubble
// would end at 204 + 380 = 584; to the left, it would start at 180 - 380 - 4 = -204.
test.each([
  ['above', 180, 300, 100, { top: 256, left: 140 }],
  ['to the right, clear of the top', 20, 4, 100, { top: 8, left: 44 }],
  ['to the left', 360, 300, 100, { top: 290, left: 256 }],
  ['in the corner', 180, 4, 380, { top: 0, left: 0 }],
])('a bubble opens %s', (_, x, y, width, position) =>
  expect(placeBubble({ x, y, width: 20, height: 20 }, { width, height: 40 }, 390)).toEqual(position),
);
