/** @jest-environment node */
import { fit, widthOf } from './drawing';

test('a text is measured by its letters, and shrinks until it fits its box', () => {
  expect(widthOf('WWWW')).toBeGreaterThan(widthOf('iiii') * 3);
  expect(fit('Pão quentinho', { width: 800, height: 100 }, 40)).toEqual({ lines: ['Pão quentinho'], size: 40 });
  // At size 40 a line takes 48 in height, so two lines need 96 and fit into 100. The next case has
  // only 60, which forces a smaller size.
  expect(fit('Pão quentinho', { width: 240, height: 100 }, 40)).toEqual({ lines: ['Pão', 'quentinho'], size: 40 });
  expect(fit('Pão quentinho', { width: 240, height: 60 }, 40).size).toBeLessThan(34);
  expect(fit('Supermercados', { width: 100, height: 100 }, 40).size).toBeLessThan(14);
});
