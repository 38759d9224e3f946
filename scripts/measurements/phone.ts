import type { Browser, Locator } from '@playwright/test';
import { listener } from '../../sandbox/listener';
import { createSandbox } from '../../sandbox/sandbox';
import type { Options } from '../../sandbox/state';
import { serve } from '../serve';

export const slowDown = Number(process.env.CPU ?? 4);

export type Numbers = Record<string, number>;
export type Measurement = (open: (setting?: Setting) => Promise<Phone>) => Promise<Numbers>;
export type Phone = Awaited<ReturnType<typeof openPhone>>;

export interface Setting extends Options {
  /** Milliseconds added to every answer of the back end's operations. */
  delay?: number;
}

/** A slow phone with a touch screen and nothing saved, before a back end of its own. Its page has `bench` of inPage.js. */
export async function openPhone(browser: Browser, folder: string, { delay = 0, ...options }: Setting = {}) {
  const sandbox = createSandbox(options);
  const answer = listener(sandbox);
  const { url, server } = await serve(folder, (request, response) =>
    delay && request.url === '/graphql' ? setTimeout(answer, delay, request, response) : answer(request, response),
  );
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ baseURL: url, viewport, isMobile: true, hasTouch: true, locale: 'pt-BR' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  await page.addInitScript({ path: 'scripts/measurements/inPage.js' });

  return {
    page,
    session,
    sandbox,
    setDelay: (ms: number) => void (delay = ms),
    /** From the tap to the first frame in which the expression is true in the page. */
    async tapUntil(control: Locator, expression: string) {
      await control.scrollIntoViewIfNeeded();
      await page.waitForTimeout(1000);
      await page.evaluate(`void (window.shown = bench.afterTap(() => ${expression}))`);
      await control.tap();
      return page.evaluate<number>('shown');
    },
    /** Scrolls down at so many points a second. By the wheel: a finger moves nothing in a browser without a window. */
    async scroll(name: string, { distance = 4000, speed = 1500 } = {}): Promise<Numbers> {
      const frames = page.evaluate<number[]>(`bench.frameLengths(${(1000 * distance) / speed + 500})`);
      await session.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance: -distance, speed });
      const lengths = await frames;
      return {
        [`${name}: 95 % of frames within, ms`]: lengths[Math.floor(lengths.length * 0.95)]!,
        [`${name}: longest frame, ms`]: lengths.at(-1)!,
      };
    },
    /** What the page holds in memory, in kilobytes. */
    async heap() {
      await session.send('HeapProfiler.collectGarbage');
      return (await session.send('Runtime.getHeapUsage')).usedSize / 1000;
    },
    async close() {
      await context.close();
      server.closeAllConnections();
      server.close();
    },
  };
}
