import type { Locator, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { expect, test } from './test';

/** What a shopper does to a control, by pointer or by keyboard. */
export interface User {
  press(control: Locator): Promise<void>;
  /** Replaces the field's text. The field keeps the focus, so that Enter submits it. */
  type(field: Locator, text: string): Promise<void>;
}

/** More key presses than it takes to reach any control. */
const MAX_KEY_PRESSES = 150;

async function waitUntilReady(control: Locator) {
  await expect(control).toBeVisible();
  await expect(control).toBeEnabled();
  await expect(control).not.toHaveAttribute('aria-busy', 'true');
}

/** Runs in the page: the key that moves the focus towards a control, or null once it's there. */
function keyToward(control: HTMLElement) {
  const focused = document.activeElement ?? document.body;
  if (focused === control) return null;
  const isBehind = Boolean(focused.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_PRECEDING);
  // A group may have a single tab stop, and arrow keys for the rest.
  if (control.tabIndex < 0 && control.closest('[role=tablist], [role=radiogroup]')?.contains(focused))
    return isBehind ? 'ArrowLeft' : 'ArrowRight';
  return isBehind ? 'Shift+Tab' : 'Tab';
}

async function reach(control: Locator) {
  for (let presses = 0; presses < MAX_KEY_PRESSES; presses++) {
    const key = await control.evaluate(keyToward);
    if (!key) return expect(control).toBeInViewport();
    await control.page().keyboard.press(key);
  }
  throw new Error(`${MAX_KEY_PRESSES} keys didn't take the focus to ${control}`);
}

/** `activate` presses a control; `focus` puts the caret into a field. */
function userWith(activate: User['press'], focus: User['press']): User {
  return {
    async press(control) {
      await waitUntilReady(control);
      await activate(control);
    },
    async type(field, text) {
      await waitUntilReady(field);
      await focus(field);
      await field.page().keyboard.press('ControlOrMeta+A');
      await field.page().keyboard.type(text);
    },
  };
}

const click = (control: Locator) => control.click();

async function pressByKey(control: Locator) {
  await reach(control);
  const isChoice = await control.evaluate((element) =>
    element.matches('[role=checkbox], [role=radio], [role=switch], [type=checkbox], [type=radio]'),
  );
  await control.page().keyboard.press(isChoice ? 'Space' : 'Enter');
}

const ways = { 'by pointer': userWith(click, click), 'by keyboard alone': userWith(pressByKey, reach) };

/**
 * Runs a scenario as two tests. It must address the controls themselves, not texts inside them, and only through
 * `user`.
 */
export function testByPointerAndKeyboard(
  title: string,
  walk: (on: { page: Page; sandbox: Sandbox; user: User }) => Promise<void>,
) {
  for (const [way, user] of Object.entries(ways))
    test(`${title}, ${way}`, async ({ page, sandbox }) => {
      test.slow();
      await walk({ page, sandbox, user });
    });
}
