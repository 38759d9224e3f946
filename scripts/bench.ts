/*
 * Runs the chosen measurements several times in one Chromium, against the fresh build and
 * optionally an earlier one, and prints the median of each number. Each measurement gets a
 * callback that opens phones on a build's folder, and the numbers it returns are merged into one
 * record per build and run. Those records are what the report at the end reads, with the fresh
 * build at index 0.
 */
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { browserFlags, browserPath } from './browser';
import { buildForBrowser } from './build';
import { main } from './commands';
import { cart } from './measurements/cart';
import { clubHome } from './measurements/clubHome';
import { clubOffers } from './measurements/clubOffers';
import { cpuSlowdown, openPhone, type Measurement, type Numbers, type Phone } from './measurements/phone';
import { largeShop, shop } from './measurements/shop';
import { shopHome } from './measurements/shopHome';
import { clubStart, firstStart, shopStart } from './measurements/start';

/** `npm run bench -- clubHome` runs only the named ones. */
const measurements: Record<string, Measurement> = {
  firstStart,
  clubStart,
  shopStart,
  clubHome,
  shopHome,
  shop,
  largeShop,
  cart,
  clubOffers,
};

const runs = Number(process.env.RUNS ?? 5);
const { values: options, positionals } = parseArgs({
  // `--against ../earlier/dist` measures an earlier build too.
  options: { against: { type: 'string' } },
  allowPositionals: true,
});
const names = positionals.length ? positionals : Object.keys(measurements);

/**
 * Sorts a copy, so the caller's array keeps its order. Five values give the third smallest; an
 * even count gives the upper of the middle two, not their average.
 */
const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

main(async () => {
  const builds = [await buildForBrowser(), ...(options.against ? [options.against] : [])];
  const browser = await chromium.launch({ executablePath: browserPath(), args: browserFlags });

  async function measure(measurement: Measurement, folder: string) {
    const phones: Phone[] = [];
    // The measurement decides how many phones to open; each is remembered here so that it can be
    // closed once the numbers are in.
    const numbers = await measurement(async (phoneOptions) => {
      phones.push(await openPhone(browser, folder, phoneOptions));
      return phones.at(-1)!;
    });
    for (const phone of phones) await phone.close();
    return numbers;
  }

  // The builds take turns, so that a busy moment of the machine affects both.
  const results = builds.map((): Numbers[] => []);
  for (let run = 0; run < runs; run++) {
    results.forEach((buildResults) => buildResults.push({}));
    for (const name of names) {
      for (const [build, folder] of builds.entries()) {
        // Measurements share this record, so a number's name must be unique among them, or the
        // later one overwrites the earlier.
        Object.assign(results[build]![run]!, await measure(measurements[name]!, folder));
      }
    }
  }
  await browser.close();

  console.log(`Medians of ${runs} runs, CPU slowed down ${cpuSlowdown} times`);
  if (options.against) console.log(`     now  before (${options.against})`);
  for (const name of Object.keys(results[0]![0]!)) {
    const medians = results.map((buildResults) => median(buildResults.map((numbers) => numbers[name]!)));
    // Eight characters per column line up with the "now" and "before" headings.
    console.log(`${medians.map((value) => value.toFixed(0).padStart(8)).join('')}  ${name}`);
  }
});
