import { pressProtection } from './pressProtection';

const view = (...content: object[]) => {
  const node = { isConnected: true, contains: (other: object): boolean => other === node || content.includes(other) };
  return node;
};

/** Returns whether a scroll view that moves now may end the shopper's press. */
function endsPress(target: object) {
  const stopPropagation = jest.fn();
  const takesOver = pressProtection.onScrollShouldSetResponderCapture({ target, stopPropagation });
  return !takesOver && stopPropagation.mock.calls.length === 0;
}

test('only a scroll view under the finger ends a press', () => {
  const button = view();
  const banner = view();
  const page = view(banner, button);
  expect(endsPress(page)).toBe(true);

  pressProtection.onTouchStartCapture({ target: button });
  expect([endsPress(banner), endsPress(page)]).toEqual([false, true]);

  // The button is replaced while the finger rests on it: React Native no longer finds it in the page.
  button.isConnected = false;
  page.contains = () => false;
  expect(endsPress(page)).toBe(true);
});
