import type { KeyboardEvent } from 'react';

const groupRoles: Record<string, string | undefined> = { tab: 'tablist', radio: 'radiogroup' };
const arrowSteps: Record<string, number | undefined> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** Returns the next or the previous enabled control of the group, wrapping around at the ends. */
function neighbourOf(element: HTMLElement, role: string, step: number) {
  const group = element.closest(`[role=${groupRoles[role]}]`);
  const controls = [...(group?.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`) ?? [])];
  return controls.at((controls.indexOf(element) + step) % controls.length);
}

export const keyboardProps = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { key, target, currentTarget } = event;
    const role = currentTarget.getAttribute('role') ?? 'button';
    if (target !== currentTarget || role === 'button' || role === 'link') return;

    // React Native for Web lets the space bar press buttons, but not checkboxes, radio buttons and tabs.
    if (key === ' ') {
      event.preventDefault();
      return currentTarget.click();
    }
    // Alt with an arrow key is the browser's Back.
    const step = !event.altKey && !event.metaKey && groupRoles[role] && arrowSteps[key];
    const next = step && neighbourOf(currentTarget, role, step);
    if (!next) return;
    event.preventDefault();
    next.focus();
    // A tab is only focused, until Enter presses it: it may open a whole screen.
    if (role === 'radio') next.click();
  },
};
