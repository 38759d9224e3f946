import type { Locator, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { expect, test } from './test';

/** Operates controls as a shopper does, by pointer or by keyboard. */
export interface User {
  press(control: Locator): Promise<void>;
  /** Replaces the field's text. The field keeps the focus, so that Enter submits it. */
  type(field: Locator, text: string): Promise<void>;
}

/** More key presses than it takes to move the focus to any control. */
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
  const isBefore = Boolean(focused.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_PRECEDING);
  // A group may have a single tab stop, and arrow keys for the rest.
  if (control.tabIndex < 0 && control.closest('[role=tablist], [role=radiogroup]')?.contains(focused))
    return isBefore ? 'ArrowLeft' : 'ArrowRight';
  return isBefore ? 'Shift+Tab' : 'Tab';
}

/** Moves the focus to a control, key by key. */
export async function focusByKeyboard(control: Locator) {
  for (let presses = 0; presses < MAX_KEY_PRESSES; presses++) {
    const key = await control.evaluate(keyToward);
    if (!key) return expect(control).toBeInViewport();
    await control.page().keyboard.press(key);
  }
  throw new Error(`${MAX_KEY_PRESSES} key presses didn't move the focus to ${control}`);
}

/** Returns a user who presses controls by `activate`, and puts the caret into fields by `focus`. */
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
  await focusByKeyboard(control);
  const isChoice = await control.evaluate((element) =>
    element.matches('[role=checkbox], [role=radio], [role=switch], [type=checkbox], [type=radio]'),
  );
  await control.page().keyboard.press(isChoice ? 'Space' : 'Enter');
}

const users = { 'by pointer': userWith(click, click), 'by keyboard alone': userWith(pressByKey, focusByKeyboard) };

/**
 * Runs a scenario as two tests. It must operate controls only through `user`, and locate the controls themselves, not
 * texts inside them.
 */
export function testByPointerAndKeyboard(
  title: string,
  scenario: (fixtures: { page: Page; sandbox: Sandbox; user: User }) => Promise<void>,
) {
  for (const [inputMethod, user] of Object.entries(users))
    test(`${title}, ${inputMethod}`, async ({ page, sandbox }) => {
      test.slow();
      await scenario({ page, sandbox, user });
    });
}
