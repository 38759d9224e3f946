import type { Browser, Locator } from '@playwright/test';
import { listener } from '../../sandbox/listener';
import { createSandbox } from '../../sandbox/sandbox';
import type { Options } from '../../sandbox/state';
import { serve } from '../serve';

export const cpuSlowdown = Number(process.env.CPU ?? 4);

export type Numbers = Record<string, number>;
export type Measurement = (open: (phoneOptions?: PhoneOptions) => Promise<Phone>) => Promise<Numbers>;
export type Phone = Awaited<ReturnType<typeof openPhone>>;

export interface PhoneOptions extends Options {
  /** Milliseconds by which every GraphQL response is delayed. */
  delay?: number;
}

/**
 * Opens a simulated slow phone with a touch screen, nothing saved and a back end of its own. Its page has the helpers
 * of inPage.js, as `bench`.
 */
export async function openPhone(browser: Browser, folder: string, { delay = 0, ...options }: PhoneOptions = {}) {
  const sandbox = createSandbox(options);
  const respond = listener(sandbox);
  const { url, server } = await serve(folder, (request, response) =>
    delay && request.url === '/graphql' ? setTimeout(respond, delay, request, response) : respond(request, response),
  );
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ baseURL: url, viewport, isMobile: true, hasTouch: true, locale: 'pt-BR' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: cpuSlowdown });
  await page.addInitScript({ path: 'scripts/measurements/inPage.js' });

  return {
    page,
    session,
    sandbox,
    setDelay: (ms: number) => void (delay = ms),
    /** Taps, and resolves with the time until the first frame in which the expression is true in the page. */
    async tapUntil(control: Locator, expression: string) {
      await control.scrollIntoViewIfNeeded();
      await page.waitForTimeout(1000);
      await page.evaluate(`void (window.tapDuration = bench.afterTap(() => ${expression}))`);
      await control.tap();
      return page.evaluate<number>('tapDuration');
    },
    /** Scrolls down at `speed` pixels per second, by wheel: touch gestures don't scroll a headless browser. */
    async scroll(name: string, { distance = 4000, speed = 1500 } = {}): Promise<Numbers> {
      const frames = page.evaluate<number[]>(`bench.frameLengths(${(1000 * distance) / speed + 500})`);
      await session.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance: -distance, speed });
      const lengths = await frames;
      return {
        [`${name}: 95 % of frames within, ms`]: lengths[Math.floor(lengths.length * 0.95)]!,
        [`${name}: longest frame, ms`]: lengths.at(-1)!,
      };
    },
    /** Resolves with the size of the page's heap in kilobytes. */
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
