import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { browserPath } from '../../../../scripts/browser';
import { icons } from './icons';

/**
 * Renders the app's bitmaps from their SVG sources: `npx tsx src/resources/images/source/draw.ts`. Those from this
 * folder are written to the same path one folder up, the demo retailer's beside their source. Other retailers' folders
 * are copies of the demo's with pictures of their own, so their sources aren't rendered.
 */
const here = __dirname;
const images = resolve(here, '..');
const root = resolve(images, '../../..');

// The theme's greys and its danger red, with two lighter tones: colours that go with those of every retailer.
const palette = {
  ink: '#2c2c2c',
  paper: '#ffffff',
  shade: '#f0f0f0',
  line: '#e0e0e0',
  faint: '#c0c0c0',
  glass: '#e9f2ff',
  strong: '#d03111',
  accent: '#f6c9bf',
  coin: '#f5d565',
};

const fontFace = (family: string, path: string, weight = 400) =>
  `@font-face{font-family:${family};font-weight:${weight};src:url(data:font/ttf;base64,${readFileSync(join(root, 'node_modules', path), 'base64')})}`;
const glyphFont = (name: string) =>
  `@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome6_${name}.ttf`;
const style = [
  fontFace('Solid', glyphFont('Solid'), 900),
  fontFace('Brands', glyphFont('Brands'), 900),
  fontFace('Poppins', '@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf', 700),
  `:root{${Object.entries(palette)
    .map(([name, color]) => `--${name}:${color}`)
    .join(';')}}`,
  'body{margin:0;font:900 16px Solid,Brands}svg{display:block}',
].join('');

const svgFiles = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.svg'))
    .map((file) => join(folder, file));
const toPng = (file: string) => file.replace(/svg$/, 'png');

const drawings = [
  ...Object.entries(icons).map(([name, { size, body }]) => ({
    target: join(images, `${name}.png`),
    svg: `<svg width="${size}" height="${size}" viewBox="0 0 24 24">${body}</svg>`,
  })),
  ...svgFiles(here).map((file) => ({
    target: join(images, toPng(relative(here, file))),
    svg: readFileSync(file, 'utf8'),
  })),
  ...svgFiles(join(root, 'retailers/demo')).map((file) => ({ target: toPng(file), svg: readFileSync(file, 'utf8') })),
];

async function draw() {
  const chrome = await chromium.launch({ executablePath: browserPath() });
  const page = await chrome.newPage();
  await page.setContent(`<style>${style}</style><main></main>`);
  await page.evaluate(() => Promise.all([...document.fonts].map((font) => font.load())));
  for (const { target, svg } of drawings) {
    await page.locator('main').evaluate((main, html) => void (main.innerHTML = html), svg);
    writeFileSync(target, await page.locator('svg').screenshot({ omitBackground: true }));
  }
  await chrome.close();
}

void draw();
