/** @jest-environment jsdom */
import { keepCaret } from './keepCaret.web';

test.each([
  // Nothing to change, a separator that is added after the caret, and a letter that the mask removes.
  ['(11) 7|9999-8888', '(11) 79999-8888', '(11) 7|9999-8888'],
  ['529.9|82247', '529.982.247', '529.9|82.247'],
  ['12a|3', '123', '12|3'],
])('after typing "%s" the mask writes "%s" and the caret is at "%s"', async (typed, masked, expected) => {
  const field = document.createElement('input');
  field.value = typed.replace('|', '');
  field.setSelectionRange(typed.indexOf('|'), typed.indexOf('|'));
  keepCaret({ target: field });
  field.value = masked;
  await Promise.resolve();

  const caret = field.selectionStart!;
  expect(`${field.value.slice(0, caret)}|${field.value.slice(caret)}`).toBe(expected);
});
