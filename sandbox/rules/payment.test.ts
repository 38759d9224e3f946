import { checkSum, pixCode } from './payment';

test('a Pix code ends with the check sum of all that stands before it', () => {
  // The check value published with the algorithm.
  expect(checkSum('123456789')).toBe('29B1');
  const code = pixCode('5825', 12345);
  expect(code).toMatch(new RegExp(`5406123\\.45.*6304${checkSum(code.slice(0, -4))}$`));
});
