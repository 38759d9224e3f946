/** @jest-environment jsdom */
import type { KeyboardEvent } from 'react';
import { keyboardProps } from './keyboardProps.web';

test.each([
  ['checkbox', ' ', 1],
  ['tab', ' ', 1],
  ['checkbox', 'a', 0],
  // React Native for Web handles buttons itself, and on a link the space bar scrolls the page.
  ['button', ' ', 0],
  ['link', ' ', 0],
])('a focused %s is pressed by "%s" %i times', (role, key, presses) => {
  const element = document.createElement('div');
  element.setAttribute('role', role);
  const press = jest.spyOn(element, 'click');
  const event = { key, target: element, currentTarget: element, preventDefault: jest.fn() };
  keyboardProps.onKeyDown(event as unknown as KeyboardEvent<HTMLElement>);
  expect(press).toHaveBeenCalledTimes(presses);
  expect(event.preventDefault).toHaveBeenCalledTimes(presses);
});
