import type { Page } from '@playwright/test';
import { visit } from '../../e2e/visit';
import { buildBlankPage } from './blankPage';
import type { Measurement, Numbers } from './phone';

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

export const blankPage: Measurement = async (open) => {
  const { page } = await open({ folder: await buildBlankPage() });
  await page.goto('/');
  const text = await page.evaluate<number>('bench.firstText');
  return { 'blank page: text, ms': text, 'blank page: scripts, KB': kilobytes(await fetchedUntil(page, text)) };
};

export const firstStart: Measurement = async (open) => {
  const { page } = await open();
  await page.goto('/');
  // The tutorial shows its placeholder for a second, however fast its steps come.
  return { 'start, the very first: text, ms': await page.evaluate<number>('bench.firstText') };
};

const home =
  (name: string, side: 'in_place' | 'ecommerce'): Measurement =>
  async (open) => {
    const numbers: Numbers = {};
    for (const delay of [0, DELAY]) {
      const { page, sandbox, setDelay, close } = await open({ delay });
      const note = delay ? `, answers ${delay} ms late` : '';
      await visit(page, sandbox, { side, as });
      const whole = await page.evaluate<number>('bench.wholeWindow()');
      numbers[`start, ${name}${note}: first window whole, ms`] = whole;

      await page.waitForTimeout(delay ? 3000 : 9000);
      if (!delay) {
        numbers[`start, ${name}: scripts and fonts until then, KB`] = kilobytes(await fetchedUntil(page, whole));
        numbers[`${name}: longest task in the ten seconds after, ms`] = await page.evaluate<number>(
          `Math.max(0, ...bench.longTasks.filter((task) => task.startTime >= ${whole}).map((task) => task.duration))`,
        );
      }

      await page.reload();
      const again = await page.evaluate<number>('bench.wholeWindow()');
      numbers[`start, ${name} again${note}: first window whole, ms`] = again;
      if (delay) {
        // Only answers far slower than the drawing show which requests wait for one another.
        setDelay(1500);
        await page.reload();
        const late = await page.evaluate<number>('bench.wholeWindow()');
        numbers[`start, ${name} again: round trips in a row`] = roundTrips(await fetchedUntil(page, late), late);
      }
      await close();
    }
    return numbers;
  };

export const clubStart = home('club home', 'in_place');
export const shopStart = home('shop home', 'ecommerce');
