import { gzipSync } from 'node:zlib';
import { chromium, type Browser, type Page } from '@playwright/test';
import { visit } from '../e2e/visit';
import { listener } from '../sandbox/listener';
import { createSandbox } from '../sandbox/sandbox';
import { buildBlankPage } from './blankPage';
import { browser as browserPath } from './browser';
import { buildForBrowser } from './build';
import { main } from './commands';
import { serve } from './serve';

const runs = Number(process.env.RUNS ?? 5);
const slowDown = Number(process.env.CPU ?? 4);

const sandbox = createSandbox();
type Numbers = Record<string, number>;

/**
 * In the page: `shown()` gives the moment in which a text can first be seen, not below the splash; `drawn(selector)`
 * that in which such an element stands in the page, in the window or further down. `changed(element)` gives how long
 * after a tap its name changes, `moved()` how long after one another screen shows, `frameLengths()` how long the frames of the next four seconds take.
 */
const watch = `{
  const frame = () => new Promise(requestAnimationFrame);
  const until = async (test) => {
    while (!test()) {
      if (performance.now() > 60000) throw new Error('Nothing came');
      await frame();
    }
    return performance.now();
  };
  const isSeen = (element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  };
  window.shown = () => until(() => {
    const texts = document.createTreeWalker(document.getElementById('root'), NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      if (/\\p{Letter}/u.test(texts.currentNode.data) && isSeen(texts.currentNode.parentElement)) return true;
    }
  });
  window.drawn = (selector) => until(() => document.querySelector(selector)?.getBoundingClientRect().width);
  window.changed = async (element) => {
    const name = element.ariaLabel;
    let tapped;
    element.addEventListener('click', ({ timeStamp }) => (tapped = timeStamp), true);
    return (await until(() => element.ariaLabel !== name)) - tapped;
  };
  window.moved = async () => {
    const address = location.href;
    let tapped;
    addEventListener('click', ({ timeStamp }) => (tapped = timeStamp), true);
    await until(() => location.href !== address);
    await frame();
    return performance.now() - tapped;
  };
  window.frameLengths = async () => {
    const lengths = [];
    let last = await frame();
    for (const end = last + 4000; last < end; ) {
      const now = await frame();
      lengths.push(now - last);
      last = now;
    }
    return lengths.sort((a, b) => a - b);
  };
}`;

const read = (page: Page, expression: string) => page.evaluate<number>(expression);

async function open(browser: Browser, baseURL: string) {
  const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 }, locale: 'pt-BR' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  await page.addInitScript(watch);

  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  const kilobytes = async () =>
    (await Promise.all(scripts)).reduce((sum, body) => sum + gzipSync(body).length, 0) / 1000;
  return { page, session, kilobytes, close: () => context.close() };
}

async function blankPage(browser: Browser, url: string): Promise<Numbers> {
  const { page, kilobytes, close } = await open(browser, url);
  await page.goto('/');
  const first = await read(page, 'shown()');
  const numbers = { 'blank page: JavaScript, KB': await kilobytes(), 'blank page: text, ms': first };
  await close();
  return numbers;
}

async function firstStart(browser: Browser, url: string): Promise<Numbers> {
  const { page, kilobytes, close } = await open(browser, url);
  await page.goto('/');
  const numbers = {
    'first start: text, ms': await read(page, 'shown()'),
    'first start: JavaScript, KB': await kilobytes(),
  };
  await close();
  return numbers;
}

const offer = '[data-testid="favoriteTag"]';

async function clubHome(browser: Browser, url: string): Promise<Numbers> {
  sandbox.reset();
  const { page, session, kilobytes, close } = await open(browser, url);
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  const numbers: Numbers = { 'club home: text, ms': await read(page, 'shown()') };
  numbers['club home: first offers, ms'] = await read(page, `drawn('${offer}')`);
  numbers['club home: JavaScript, KB'] = await kilobytes();

  // By now the next start finds its saved copy.
  await page.waitForTimeout(4000);
  await page.reload();
  numbers['club home again: text, ms'] = await read(page, 'shown()');
  numbers['club home again: first offers, ms'] = await read(page, `drawn('${offer}')`);

  await page.waitForTimeout(4000);
  sandbox.plan({ operation: 'UpdateFavoriteStatus', outcome: 'delay', ms: 2000 });
  const heart = page.locator(offer).first();
  await heart.scrollIntoViewIfNeeded();
  const changed = heart.evaluate((element) => (window as any).changed(element));
  await heart.click();
  numbers['heart: tap to change, ms'] = await changed;

  const frames = page.evaluate<number[]>('frameLengths()');
  await session.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance: -4000, speed: 1500 });
  const lengths = await frames;
  numbers['scrolling: 95 % of frames within, ms'] = lengths[Math.floor(lengths.length * 0.95)]!;
  numbers['scrolling: longest frame, ms'] = lengths.at(-1)!;

  const moved = read(page, 'moved()');
  await page.getByRole('tab', { name: 'Loja online' }).click();
  numbers['tab: tap to screen, ms'] = await moved;
  await close();
  return numbers;
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

main(async () => {
  const blank = await serve(await buildBlankPage(), listener(sandbox));
  const app = await serve(await buildForBrowser(), listener(sandbox));
  const browser = await chromium.launch({ executablePath: browserPath(), args: ['--disable-background-networking'] });

  // Taking turns, so that a busy moment of the machine meets all.
  const all: Numbers[] = [];
  for (let run = 0; run < runs; run++) {
    all.push({
      ...(await blankPage(browser, blank.url)),
      ...(await firstStart(browser, app.url)),
      ...(await clubHome(browser, app.url)),
    });
  }
  await browser.close();
  [blank, app].forEach(({ server }) => server.close());

  console.log(`Medians of ${runs} runs, processor slowed ${slowDown} times`);
  for (const name of Object.keys(all[0]!)) {
    console.log(
      `${Math.round(median(all.map((numbers) => numbers[name]!)))
        .toString()
        .padStart(8)}  ${name}`,
    );
  }
});
