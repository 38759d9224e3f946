import type { Locator, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { expect, test } from './test';

/** What a shopper does to a control, whatever she does it with. */
export interface Hands {
  press(control: Locator): Promise<void>;
  /** Replaces what the field holds. The field keeps the focus: the page's Enter key submits it. */
  type(field: Locator, text: string): Promise<void>;
}

/** Nobody would press more keys than this to get to one control. */
const PATIENCE = 150;

async function waitUntilReady(control: Locator) {
  await expect(control).toBeVisible();
  await expect(control).toBeEnabled();
  await expect(control).not.toHaveAttribute('aria-busy', 'true');
}

/** Runs in the page: the key that takes the focus nearer to a control, or none once it's there. */
function keyToward(control: HTMLElement) {
  const focused = document.activeElement ?? document.body;
  if (focused === control) return null;
  const isBehind = Boolean(focused.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_PRECEDING);
  // A group may have one stop for the Tab key, and arrows for the rest.
  if (control.tabIndex < 0 && control.closest('[role=tablist], [role=radiogroup]')?.contains(focused))
    return isBehind ? 'ArrowLeft' : 'ArrowRight';
  return isBehind ? 'Shift+Tab' : 'Tab';
}

async function reach(control: Locator) {
  for (let presses = 0; presses < PATIENCE; presses++) {
    const key = await control.evaluate(keyToward);
    if (!key) return expect(control).toBeInViewport();
    await control.page().keyboard.press(key);
  }
  throw new Error(`${PATIENCE} keys didn't take the focus to ${control}`);
}

/** `activate` presses a control; `enter` puts the caret into a field. */
function handsThat(activate: Hands['press'], enter: Hands['press']): Hands {
  return {
    async press(control) {
      await waitUntilReady(control);
      await activate(control);
    },
    async type(field, text) {
      await waitUntilReady(field);
      await enter(field);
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

const ways = { 'by pointer': handsThat(click, click), 'by keyboard alone': handsThat(pressByKey, reach) };

/** One walk as two tests. It names the controls themselves, not texts inside them, and touches them by `hands` only. */
export function testBothWays(
  title: string,
  walk: (on: { page: Page; sandbox: Sandbox; hands: Hands }) => Promise<void>,
) {
  for (const [way, hands] of Object.entries(ways))
    test(`${title}, ${way}`, async ({ page, sandbox }) => {
      test.slow();
      await walk({ page, sandbox, hands });
    });
}
