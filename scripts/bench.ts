import { chromium } from '@playwright/test';
import { browser as browserPath, quietBrowser } from './browser';
import { buildForBrowser } from './build';
import { main } from './commands';
import { cart } from './measurements/cart';
import { clubHome } from './measurements/clubHome';
import { clubOffers } from './measurements/clubOffers';
import { openPhone, slowDown, type Measurement, type Numbers, type Phone } from './measurements/phone';
import { largeShop, shop } from './measurements/shop';
import { blankPage, clubStart, firstStart, shopStart } from './measurements/start';

/** `npm run bench -- clubHome` takes only those that are named. */
const measurements: Record<string, Measurement> = {
  blankPage,
  firstStart,
  clubStart,
  shopStart,
  clubHome,
  shop,
  largeShop,
  cart,
  clubOffers,
};

const runs = Number(process.env.RUNS ?? 5);
const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(measurements);

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

main(async () => {
  await buildForBrowser();
  const browser = await chromium.launch({ executablePath: browserPath(), args: quietBrowser });

  async function take(measurement: Measurement) {
    const phones: Phone[] = [];
    const numbers = await measurement(async (setting) => {
      phones.push(await openPhone(browser, setting));
      return phones.at(-1)!;
    });
    for (const phone of phones) await phone.close();
    return numbers;
  }

  // Taking turns, so that a busy moment of the machine meets all.
  const all: Numbers[] = [];
  for (let run = 0; run < runs; run++) {
    const numbers = {};
    for (const name of names) Object.assign(numbers, await take(measurements[name]!));
    all.push(numbers);
  }
  await browser.close();

  console.log(`Medians of ${runs} runs, processor slowed ${slowDown} times`);
  const medianOf = (name: string) => median(all.map((numbers) => numbers[name]!));
  const blank = medianOf('blank page: text, ms');
  for (const name of Object.keys(all[0]!)) {
    const ratio =
      blank && /^start.*, ms$/.test(name) ? ` (${(medianOf(name) / blank).toFixed(1)} × the blank page)` : '';
    console.log(`${medianOf(name).toFixed(0).padStart(8)}  ${name}${ratio}`);
  }
});
