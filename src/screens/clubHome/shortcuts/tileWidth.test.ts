import { tileWidth } from './tileWidth';

test.each([
  [{ width: 390, isScrolling: false }, (390 - 64) / 5],
  [{ width: 390, isScrolling: true }, (390 - 56) / 5],
  [{ width: 195, isScrolling: true }, 60],
  [{ width: 390, isScrolling: true, fontScale: 2 }, 120],
])('with %j a tile is %d wide', (strip, width) =>
  expect(tileWidth({ visibleTiles: 5, fontScale: 1, ...strip })).toBe(width),
);
