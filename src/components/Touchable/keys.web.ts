import type { KeyboardEvent } from 'react';

export const keys = {
  /** The space bar presses boxes, choices and tabs too, not only buttons, which the framework knows. */
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { key, target, currentTarget } = event;
    const role = currentTarget.getAttribute('role') ?? 'button';
    if (key !== ' ' || target !== currentTarget || role === 'button' || role === 'link') return;
    event.preventDefault();
    currentTarget.click();
  },
};
