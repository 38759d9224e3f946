/*
 * Tests the barcode scanner in Chromium with and without a camera. `ean13` turns a code into bars,
 * `createVideo` draws them into a frame, and the `launchOptions` fixture hands that file to the
 * browser as its camera. The file is set at launch, so tests in the same worker share one video.
 * Those that mustn't scan it call `removeCamera` before the page loads, and then type codes or let
 * time pass.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { barcodeOf } from '../sandbox/data/productRecord';
import { productIds } from '../sandbox/data/products';
import type { Sandbox } from '../sandbox/sandbox';
import { expect, test as base } from './test';
import { visit } from './visit';

/**
 * The index is the digit. Each string holds the seven modules of its plain form in the left half,
 * where 1 is a dark module.
 */
const DIGIT_PATTERNS = '0001101 0011001 0010011 0111101 0100011 0110001 0101111 0111011 0110111 0001011'.split(' ');
/** The first digit of an EAN-13 has no bars of its own: it says which of the next six are mirrored. */
const MIRRORED = '000000 001011 001101 001110 010011 011001 011100 010101 010110 011010'.split(' ');

function ean13(code: string) {
  const [first, ...digits] = [...code].map(Number);
  const bars = digits.map((digit, index) => {
    // In the right half, dark and light are swapped: 0 is 0001101 on the left and 1110010 on the
    // right. The mirrored form on the left is that one read backwards, 0100111.
    const inverted = [...DIGIT_PATTERNS[digit]!].map((module) => 1 - Number(module));
    if (index >= 6) return inverted.join('');
    return MIRRORED[first!]![index] === '1' ? inverted.reverse().join('') : DIGIT_PATTERNS[digit];
  });
  // The guards and the digits add up to 3 + 42 + 5 + 42 + 3 = 95 modules.
  return `101${bars.slice(0, 6).join('')}01010${bars.slice(6).join('')}101`;
}

/** Returns one grey frame with the code, slightly tilted, in the raw video format that Chromium plays as a camera. */
function createVideo(code: string) {
  const [width, height, modules] = [640, 480, ean13(code)];
  // 640 × 480 bytes of brightness are followed by two colour planes of a quarter of that size,
  // hence the factor 1.5. Only brightness is drawn below; 128 in the colour planes means no
  // colour.
  const frame = Buffer.alloc(width * height * 1.5, 128);
  // A module is 4 pixels wide, so the code takes 380. In the middle row it begins at 110 + 240 /
  // 12 = 130, and it shifts by one pixel every 12 rows, which tilts it. Outside the code the index
  // finds no module, so the pixel stays light and leaves the margin that a reader needs.
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      frame[y * width + x] = Math.abs(y - 240) < 90 && modules[Math.floor((x - 110 - y / 12) / 4)] === '1' ? 40 : 215;
  return Buffer.concat([Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\nFRAME\n`), frame]);
}

const test = base.extend({
  launchOptions: [
    async ({ launchOptions }, provide) => {
      const folder = mkdtempSync(join(tmpdir(), 'camera-'));
      const file = join(folder, 'video.y4m');
      writeFileSync(file, createVideo(barcodeOf(productIds.weighed)));
      const cameraArgs = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${file}`];
      await provide({ ...launchOptions, args: [...(launchOptions.args ?? []), ...cameraArgs] });
      // Runs when the worker has finished with its tests, because the browser needs the file until
      // then.
      rmSync(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],
});

const removeCamera = (page: Page) =>
  page.addInitScript(() => {
    // As an init script this runs before the page's own code. The error is the one that browsers
    // give when there is no device.
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('None', 'NotFoundError'));
  });

async function openScanner(page: Page, sandbox: Sandbox) {
  await visit(page, sandbox, { side: 'ecommerce' });
  await page.getByRole('button', { name: 'O que você procura?' }).click();
  await page.getByRole('button', { name: 'Ler código de barras' }).click();
}

test('the camera reads a code without contacting another host, and the product replaces the scanner', async ({
  page,
  sandbox,
  baseURL,
}) => {
  await page.context().grantPermissions(['camera']);
  // Must be in place before the page loads, or an early request to another host would go
  // unnoticed.
  await page.route(
    ({ origin }) => origin !== new URL(baseURL!).origin,
    (route) => route.abort(),
  );
  await openScanner(page, sandbox);
  await expect(page).toHaveURL('/product_details');
  await expect(page.getByRole('heading', { name: /^Banana-prata/i })).toBeVisible();
  // Earlier screens can stay in the DOM with a back button of their own. The last one belongs to
  // the screen on top.
  await page.getByTestId('backButton').last().click();
  await expect(page).toHaveURL(/\/search/);
});

test('without a camera, the code is typed; one that two products share leads to the search', async ({
  page,
  sandbox,
}) => {
  await removeCamera(page);
  await openScanner(page, sandbox);
  const enterCode = async (code: string) => {
    await page.getByRole('button', { name: 'Digitar código' }).click();
    await page.getByRole('textbox', { name: 'Código de barras' }).fill(code);
    await page.getByRole('button', { name: 'Buscar produto pelo código' }).click();
  };
  await enterCode('7890000000000');
  await expect(page.getByText('Nenhum produto encontrado com o código 7890000000000')).toBeVisible();

  await enterCode(barcodeOf(productIds.twin));
  await expect(page.getByText(/^Kit suco de uva/i)).toBeVisible();
  await page.getByTestId('backButton').click();
  await expect(page).toHaveURL('/home');
  await expect(page.getByRole('tab', { name: 'Loja online' })).toBeVisible();
});

test('after half a minute without a code, a notice shows once', async ({ page, sandbox }) => {
  // Installed before the visit, so that the app's timers run on this clock.
  await page.clock.install();
  await removeCamera(page);
  await openScanner(page, sandbox);
  await expect(page.getByRole('button', { name: 'Digitar código' })).toBeVisible();
  const notice = page.getByText('Não foi possível ler o código');
  await expect(notice).toHaveCount(0);
  await page.clock.fastForward(30_000);
  await expect(notice).toBeVisible();
  await page.clock.fastForward(10_000);
  await expect(notice).toHaveCount(0);
  // The same half minute that brought the notice up mustn't bring it back.
  await page.clock.fastForward(30_000);
  await expect(notice).toHaveCount(0);
});
