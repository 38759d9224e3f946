import type { KeyboardEvent } from 'react';

const groups: Record<string, string | undefined> = { tab: 'tablist', radio: 'radiogroup' };
const steps: Record<string, number | undefined> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** After the last comes the first. */
function neighbourOf(element: HTMLElement, role: string, step: number) {
  const group = element.closest(`[role=${groups[role]}]`);
  const all = [...(group?.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`) ?? [])];
  return all.at((all.indexOf(element) + step) % all.length);
}

export const keys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { key, target, currentTarget } = event;
    const role = currentTarget.getAttribute('role') ?? 'button';
    if (target !== currentTarget || role === 'button' || role === 'link') return;

    // The space bar presses boxes, choices and tabs too, not only buttons, which React Native for Web knows.
    if (key === ' ') {
      event.preventDefault();
      return currentTarget.click();
    }
    // With Alt an arrow is the browser's Back.
    const step = !event.altKey && !event.metaKey && groups[role] && steps[key];
    const next = step && neighbourOf(currentTarget, role, step);
    if (!next) return;
    event.preventDefault();
    next.focus();
    // A tab waits for Enter: it may open a whole screen.
    if (role === 'radio') next.click();
  },
};
