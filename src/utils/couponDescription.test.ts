/*
 * Checks the whole Portuguese line, with its amounts. Both get decimals only if they aren't whole:
 * 12.5 becomes "12,50", while 80 stays "80".
 */
import { couponDescription } from './couponDescription';

test.each([
  [10, 100, 'R$ 10 para pedidos acima de R$ 100'],
  [12.5, 80, 'R$ 12,50 para pedidos acima de R$ 80'],
  [0, 0, 'R$ 0 para pedidos acima de R$ 0'],
])('a coupon of %d for orders above %d', (value, minimumValue, text) =>
  expect(couponDescription({ value, minimumValue })).toBe(text),
);
