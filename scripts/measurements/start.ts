import type { Page } from '@playwright/test';
import { visit } from '../../e2e/visit';
import type { Measurement } from './phone';

const as = 'ana@example.com';
const DELAY = 300;

type Resource = { name: string; startTime: number; responseEnd: number; encodedBodySize: number };

const resourcesUntil = async (page: Page, time: number) =>
  (await page.evaluate<Resource[]>(`performance.getEntriesByType('resource').map((entry) => entry.toJSON())`)).filter(
    ({ startTime }) => startTime <= time,
  );

const kilobytes = (resources: Resource[]) =>
  resources.reduce(
    (sum, { name, encodedBodySize }) => sum + (/\.(js|ttf|woff2)$/.test(name) ? encodedBodySize : 0),
    0,
  ) / 1000;

/** Counts the longest chain of requests, each of which was sent after the response to the one before. */
function roundTrips(resources: Resource[], until: number) {
  const completed = resources.filter(({ name, responseEnd }) => name.endsWith('/graphql') && responseEnd <= until);
  let [count, end] = [0, 0];
  for (const { startTime, responseEnd } of completed.sort((a, b) => a.responseEnd - b.responseEnd)) {
    if (startTime >= end) [count, end] = [count + 1, responseEnd];
  }
  return count;
}

export const firstStart: Measurement = async (open) => {
  const { page } = await open();
  await page.goto('/');
  // Only the text: the tutorial shows its placeholder for a second, however fast its steps load.
  return { 'start, the very first: text, ms': await page.evaluate<number>('bench.firstText') };
};

const viewportComplete = (page: Page) => page.evaluate<number>('bench.viewportComplete()');

async function nextStart(page: Page) {
  // Time for the browser to cache the code that it has compiled.
  await page.waitForTimeout(3000);
  await page.reload();
  return viewportComplete(page);
}

const home =
  (name: string, side: 'in_place' | 'ecommerce'): Measurement =>
  async (open) => {
    const { page, sandbox, heap, close } = await open();
    await visit(page, sandbox, { side, as });
    const complete = await viewportComplete(page);
    await page.waitForTimeout(9000);
    const numbers = {
      [`start, ${name}: viewport complete, ms`]: complete,
      [`start, ${name}: scripts and fonts until then, KB`]: kilobytes(await resourcesUntil(page, complete)),
      [`${name}: longest task in the ten seconds after, ms`]: await page.evaluate<number>(
        `Math.max(0, ...bench.longTasks.filter((task) => task.startTime >= ${complete}).map((task) => task.duration))`,
      ),
      [`start, ${name}, second: viewport complete, ms`]: await nextStart(page),
      // Browsers cache compiled code only from a file's second use on; phones have it compiled from the first.
      [`start, ${name}, third: viewport complete, ms`]: await nextStart(page),
    };
    await page.waitForTimeout(3000);
    // Last, because garbage collection discards the code that Chromium has compiled, which the next start would use.
    numbers[`${name}: heap, KB`] = await heap();
    await close();

    const slow = await open({ delay: DELAY });
    const note = `responses ${DELAY} ms late`;
    await visit(slow.page, slow.sandbox, { side, as });
    numbers[`start, ${name}, ${note}: viewport complete, ms`] = await viewportComplete(slow.page);
    numbers[`start, ${name}, second, ${note}: viewport complete, ms`] = await nextStart(slow.page);
    // Only responses far slower than rendering show which requests wait for one another.
    slow.setDelay(1500);
    const late = await nextStart(slow.page);
    numbers[`start, ${name}, later: round trips in a row`] = roundTrips(await resourcesUntil(slow.page, late), late);
    return numbers;
  };

export const clubStart = home('club home', 'in_place');
export const shopStart = home('shop home', 'ecommerce');
