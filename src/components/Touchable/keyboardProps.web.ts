import type { KeyboardEvent } from 'react';

const groups: Record<string, string | undefined> = { tab: 'tablist', radio: 'radiogroup' };
const steps: Record<string, number | undefined> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** Wraps around at the ends. */
function neighbourOf(element: HTMLElement, role: string, step: number) {
  const group = element.closest(`[role=${groups[role]}]`);
  const all = [...(group?.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`) ?? [])];
  return all.at((all.indexOf(element) + step) % all.length);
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
    const step = !event.altKey && !event.metaKey && groups[role] && steps[key];
    const next = step && neighbourOf(currentTarget, role, step);
    if (!next) return;
    event.preventDefault();
    next.focus();
    // A tab waits for Enter: it may open a whole screen.
    if (role === 'radio') next.click();
  },
};
