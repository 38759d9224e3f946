import type { Page } from '@playwright/test';
import { visit } from '../../e2e/visit';
import type { Measurement } from './phone';

const as = 'ana@example.com';
const DELAY = 300;

type Fetched = { name: string; startTime: number; responseEnd: number; encodedBodySize: number };

const fetchedUntil = async (page: Page, moment: number) =>
  (await page.evaluate<Fetched[]>(`performance.getEntriesByType('resource').map((entry) => entry.toJSON())`)).filter(
    ({ startTime }) => startTime <= moment,
  );

const kilobytes = (fetched: Fetched[]) =>
  fetched.reduce((sum, { name, encodedBodySize }) => sum + (/\.(js|ttf|woff2)$/.test(name) ? encodedBodySize : 0), 0) /
  1000;

/** The longest row of requests of which each left after the one before had been answered. */
function roundTrips(fetched: Fetched[], until: number) {
  const answered = fetched.filter(({ name, responseEnd }) => name.endsWith('/graphql') && responseEnd <= until);
  let [count, end] = [0, 0];
  for (const { startTime, responseEnd } of answered.sort((a, b) => a.responseEnd - b.responseEnd)) {
    if (startTime >= end) [count, end] = [count + 1, responseEnd];
  }
  return count;
}

export const firstStart: Measurement = async (open) => {
  const { page } = await open();
  await page.goto('/');
  // The tutorial shows its placeholder for a second, however fast its steps come.
  return { 'start, the very first: text, ms': await page.evaluate<number>('bench.firstText') };
};

const wholeWindow = (page: Page) => page.evaluate<number>('bench.wholeWindow()');

async function nextStart(page: Page) {
  // Time for the browser to store the code that it has compiled.
  await page.waitForTimeout(3000);
  await page.reload();
  return wholeWindow(page);
}

const home =
  (name: string, side: 'in_place' | 'ecommerce'): Measurement =>
  async (open) => {
    const { page, sandbox, heap, close } = await open();
    await visit(page, sandbox, { side, as });
    const whole = await wholeWindow(page);
    await page.waitForTimeout(9000);
    const numbers = {
      [`start, ${name}: first window whole, ms`]: whole,
      [`start, ${name}: scripts and fonts until then, KB`]: kilobytes(await fetchedUntil(page, whole)),
      [`${name}: longest task in the ten seconds after, ms`]: await page.evaluate<number>(
        `Math.max(0, ...bench.longTasks.filter((task) => task.startTime >= ${whole}).map((task) => task.duration))`,
      ),
      [`start, ${name}, second: first window whole, ms`]: await nextStart(page),
      // Browsers keep compiled code from the second use of a file on: phones have it compiled from the first.
      [`start, ${name}, third: first window whole, ms`]: await nextStart(page),
    };
    await page.waitForTimeout(3000);
    // Last, because it clears away what Chromium has compiled, which the next start would use.
    numbers[`${name}: heap, KB`] = await heap();
    await close();

    const slow = await open({ delay: DELAY });
    const note = `answers ${DELAY} ms late`;
    await visit(slow.page, slow.sandbox, { side, as });
    numbers[`start, ${name}, ${note}: first window whole, ms`] = await wholeWindow(slow.page);
    numbers[`start, ${name}, second, ${note}: first window whole, ms`] = await nextStart(slow.page);
    // Only answers far slower than the drawing show which requests wait for one another.
    slow.setDelay(1500);
    const late = await nextStart(slow.page);
    numbers[`start, ${name}, later: round trips in a row`] = roundTrips(await fetchedUntil(slow.page, late), late);
    return numbers;
  };

export const clubStart = home('club home', 'in_place');
export const shopStart = home('shop home', 'ecommerce');
