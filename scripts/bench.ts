import { gzipSync } from 'node:zlib';
import { chromium, type Browser, type Page } from '@playwright/test';
import { listener } from '../sandbox/listener';
import { createSandbox } from '../sandbox/sandbox';
import { buildBlankPage } from './blankPage';
import { browser as browserPath } from './browser';
import { buildForBrowser } from './build';
import { main } from './commands';
import { serve } from './serve';

const runs = Number(process.env.RUNS ?? 5);
const slowDown = Number(process.env.CPU ?? 4);

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** Notes the frame in which the first text can be seen: not below the splash, not outside the window. */
const watchForText = `
  const shown = (element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  };
  const look = () => requestAnimationFrame(() => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data, parentElement } = texts.currentNode;
      if (data.trim() && parentElement.closest('#root') && shown(parentElement)) return (window.shownAt = performance.now());
    }
    look();
  });
  addEventListener('DOMContentLoaded', look);
`;

/** Milliseconds from the request of the page to its first text. */
async function firstContent(page: Page, url: string) {
  await page.goto(url, { waitUntil: 'commit' });
  return (await page.waitForFunction('window.shownAt')).jsonValue() as Promise<number>;
}

async function slowPage(browser: Browser) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  return page;
}

/** A first start, then another one with what the first has saved. */
async function measure(browser: Browser, url: string) {
  const page = await slowPage(browser);
  await page.addInitScript(watchForText);
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  const first = await firstContent(page, url);
  await page.waitForLoadState('networkidle');
  const bytes = (await Promise.all(scripts)).reduce((sum, body) => sum + gzipSync(body).length, 0);
  await page.waitForTimeout(1500);
  const next = await firstContent(page, url);
  await page.context().close();
  return { first, next, kilobytes: bytes / 1000 };
}

main(async () => {
  const sandbox = listener(createSandbox());
  const pages = {
    'blank page': await serve(await buildBlankPage(), sandbox),
    'first screen': await serve(await buildForBrowser(), sandbox),
  };
  const browser = await chromium.launch({ executablePath: browserPath(), args: ['--disable-background-networking'] });

  const results: Record<string, Awaited<ReturnType<typeof measure>>[]> = {};
  // Taking turns, so that a busy moment of the machine meets both.
  for (let run = 0; run < runs; run++) {
    for (const [name, { url }] of Object.entries(pages)) (results[name] ??= []).push(await measure(browser, url));
  }
  await browser.close();
  Object.values(pages).forEach(({ server }) => server.close());

  const medians = Object.entries(results).map(([name, all]) => ({
    name,
    'JavaScript, KB compressed': Math.round(median(all.map(({ kilobytes }) => kilobytes))),
    'first start, ms': Math.round(median(all.map(({ first }) => first))),
    'next start, ms': Math.round(median(all.map(({ next }) => next))),
  }));
  console.log(`Medians of ${runs} runs, processor slowed ${slowDown} times`);
  console.table(medians);
});
