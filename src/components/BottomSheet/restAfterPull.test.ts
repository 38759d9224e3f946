/*
 * Checks where a pulled sheet with rests at 400 and 640 ends up, starting from 400 unless a case
 * says otherwise.
 */
import { restAfterPull } from './restAfterPull';

// The required sheet aims at 400 - 390 - 3 * 150 = -440, yet stays at index 0.
test.each([
  ['a short pull springs back', { distance: 100, speed: 0 }, 0],
  ['a long pull closes', { distance: 250, speed: 0 }, -1],
  ['a quick flick closes', { distance: 40, speed: 2 }, -1],
  ['a required sheet stays', { distance: 390, speed: 3, isClosable: false }, 0],
  ['up to the next height', { distance: -150, speed: 0 }, 1],
  ['down from the upper height to the lower', { current: 640, distance: 150, speed: 0 }, 0],
  ['from the upper height straight away', { current: 640, distance: 500, speed: 0 }, -1],
])('%s', (_, pull, rest) => {
  expect(restAfterPull({ rests: [400, 640], current: 400, isClosable: true, ...pull })).toBe(rest);
});
