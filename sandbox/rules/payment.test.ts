import { checksum, pixCode } from './payment';

test('a Pix code ends with the checksum of everything before it', () => {
  // The check value published with the algorithm.
  expect(checksum('123456789')).toBe('29B1');
  const code = pixCode(12345);
  expect(code).toMatch(new RegExp(`5406123\\.45.*6304${checksum(code.slice(0, -4))}$`));
});
