import { averagePrice, difference, percentOf, roundQuantity, sum, times, toCents } from './money';

// Calculated in reais, each of these would be wrong, slightly or by a cent.
test.each([
  [sum(0.1, 0.2, null), 0.3],
  [difference(0.3, 0.1), 0.2],
  [toCents(1.005), 101],
  [percentOf(1.15, 50), 0.58],
  [times(3.45, 0.3), 1.04],
  [averagePrice({ price: 1.1, quantity: 3 }), 1.1],
  [roundQuantity(0.1 + 0.2), 0.3],
])('%d is exactly %d', (result, expected) => expect(result).toBe(expected));
