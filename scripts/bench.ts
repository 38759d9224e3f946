import { gzipSync } from 'node:zlib';
import { chromium, type Browser, type Locator, type Page, type Response } from '@playwright/test';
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

const phone = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };

const sandbox = createSandbox();
type Numbers = Record<string, number>;

const offer = '[data-testid="favoriteTag"]';

/**
 * In the page. `firstText`, `firstPlaceholder` and `firstOffer` give the moment in which such a thing can first be seen,
 * not below the splash; an offer counts also where it stands below the window. `changed(element)` gives how long after a
 * tap its name changes, `moved()` how long after one another screen shows, `frameLengths()` how long the frames of the
 * next four seconds take, `longestSave` how long a timer that saved the cache took at most.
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
  window.firstText = until(() => {
    const texts = document.createTreeWalker(document.getElementById('root') ?? new Comment(), NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      if (/\\p{Letter}/u.test(texts.currentNode.data) && isSeen(texts.currentNode.parentElement)) return true;
    }
  });
  window.firstOffer = until(() => document.querySelector('${offer}')?.getBoundingClientRect().width);
  window.firstPlaceholder = until(() => {
    const screen = document.querySelector('[role="main"] [aria-hidden]');
    return screen && isSeen(screen);
  });
  window.longestSave = 0;
  const [later, setItem] = [setTimeout, Storage.prototype.setItem];
  let hasSaved;
  Storage.prototype.setItem = function (key, text) {
    hasSaved ||= key === 'serverData';
    setItem.call(this, key, text);
  };
  window.setTimeout = (work, ...rest) => later((...given) => {
    const began = performance.now();
    hasSaved = false;
    work(...given);
    if (hasSaved) longestSave = Math.max(longestSave, performance.now() - began);
  }, ...rest);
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
  const context = await browser.newContext({ baseURL, ...phone, locale: 'pt-BR' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  await page.addInitScript(watch);

  // Their bodies are read afterwards: the page's own thread has to hand them over.
  const scripts = new Map<string, Response>();
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.set(response.url(), response);
  });
  const kilobytes = async () => {
    const bodies = await Promise.all([...scripts.values()].map((script) => script.body()));
    return bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1000;
  };
  return { page, session, kilobytes, close: () => context.close() };
}

async function blankPage(browser: Browser, url: string): Promise<Numbers> {
  const { page, kilobytes, close } = await open(browser, url);
  await page.goto('/');
  const first = await read(page, 'firstText');
  const numbers = { 'blank page: JavaScript, KB': await kilobytes(), 'blank page: text, ms': first };
  await close();
  return numbers;
}

async function firstStart(browser: Browser, url: string): Promise<Numbers> {
  const { page, kilobytes, close } = await open(browser, url);
  await page.goto('/');
  const numbers = {
    'first start: tutorial’s placeholder, ms': await read(page, 'firstPlaceholder'),
    // The tutorial shows its placeholder for a second, however fast its steps come.
    'first start: text, ms': await read(page, 'firstText'),
    'first start: JavaScript, KB': await kilobytes(),
  };
  await close();
  return numbers;
}

async function clubHome(browser: Browser, url: string): Promise<Numbers> {
  sandbox.reset();
  const { page, session, kilobytes, close } = await open(browser, url);
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  const numbers: Numbers = { 'club home: text, ms': await read(page, 'firstText') };
  numbers['club home: first offers, ms'] = await read(page, 'firstOffer');
  numbers['club home: JavaScript, KB'] = await kilobytes();

  // By now the next start finds its saved copy.
  await page.waitForTimeout(4000);
  numbers['saving the cache: longest, ms'] = await read(page, 'longestSave');
  await page.reload();
  numbers['club home again: text, ms'] = await read(page, 'firstText');
  numbers['club home again: first offers, ms'] = await read(page, 'firstOffer');

  await page.waitForTimeout(4000);
  const tapToChange = async (control: Locator, operation: string) => {
    sandbox.plan({ operation, outcome: 'delay', ms: 2000 });
    await control.scrollIntoViewIfNeeded();
    await page.waitForTimeout(1000);
    const changed = control.evaluate((element) => (window as any).changed(element));
    await control.tap();
    return changed;
  };
  numbers['heart: tap to change, ms'] = await tapToChange(page.locator(offer).first(), 'UpdateFavoriteStatus');

  const frames = page.evaluate<number[]>('frameLengths()');
  await session.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance: -4000, speed: 1500 });
  const lengths = await frames;
  numbers['scrolling: 95 % of frames within, ms'] = lengths[Math.floor(lengths.length * 0.95)]!;
  numbers['scrolling: longest frame, ms'] = lengths.at(-1)!;

  const activate = page.getByRole('button', { name: 'Ativar desconto' }).last();
  numbers['activate: tap to change, ms'] = await tapToChange(activate, 'ActivateSale');

  const moved = read(page, 'moved()');
  await page.getByRole('tab', { name: 'Loja online' }).tap();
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
  const medianOf = (name: string) => median(all.map((numbers) => numbers[name]!));
  for (const name of Object.keys(all[0]!)) {
    const isStart = /^(first start|club home).*, ms$/.test(name);
    const ratio = isStart
      ? ` (${(medianOf(name) / medianOf('blank page: text, ms')).toFixed(1)} × the blank page)`
      : '';
    console.log(`${medianOf(name).toFixed(0).padStart(8)}  ${name}${ratio}`);
  }
});
