/*
 * Checks where a dragged sheet with snap heights of 400 and 640 comes to rest, starting from 400
 * unless a case overrides it.
 */
import { nextSnapIndex } from './nextSnapIndex';

// The flick aims at 400 - 40 - 2 * 150 = 60, nearer to 0 than to 400, hence -1.
test.each([
  ['a short drag springs back', { distance: 100, speed: 0 }, 0],
  ['a long drag closes', { distance: 250, speed: 0 }, -1],
  ['a quick flick closes', { distance: 40, speed: 2 }, -1],
  ['an unclosable sheet stays', { distance: 390, speed: 3, isClosable: false }, 0],
  ['a drag up goes to the next height', { distance: -150, speed: 0 }, 1],
  ['a drag down goes from the upper height to the lower', { currentHeight: 640, distance: 150, speed: 0 }, 0],
  ['a long drag down closes from the upper height', { currentHeight: 640, distance: 500, speed: 0 }, -1],
])('%s', (_, drag, expected) => {
  expect(nextSnapIndex({ snapHeights: [400, 640], currentHeight: 400, isClosable: true, ...drag })).toBe(expected);
});
