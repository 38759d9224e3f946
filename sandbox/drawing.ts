import { readFileSync } from 'node:fs';

const options = {
  font: {
    loadSystemFonts: false,
    fontFiles: [require.resolve('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf')],
    defaultFontFamily: 'Poppins',
  },
};
/** Loaded with the first picture: most tests request none. */
const resvg = () => require('@resvg/resvg-js') as typeof import('@resvg/resvg-js');

function memoized<Result>(make: (key: string) => Result) {
  const results = new Map<string, Result>();
  return (key: string) => results.get(key) ?? results.set(key, make(key)).get(key)!;
}

/** Small drawings get twice the pixels, so that they're sharp on phones. */
export function svg(width: number, height: number, content: string) {
  const scale = Math.max(width, height) <= 500 ? 2 : 1;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
}

const render = memoized(async (drawing) => (await resvg().renderAsync(drawing, options)).asPng());

/** Renders a drawing as PNG, because phones don't show SVG images. Each one is rendered once, off the main thread. */
export const pngResponse = async (drawing: string, headers: Record<string, string> = {}) =>
  new Response(new Uint8Array(await render(drawing)), { headers: { 'content-type': 'image/png', ...headers } });

let icons: Record<string, { body: string }> | undefined;

/** The icon set is 9 MB, so it's only read for the first picture. */
export const iconBody = (name: string) => {
  icons ??= JSON.parse(readFileSync(require.resolve('@iconify-json/fluent-emoji-flat/icons.json'), 'utf8'))
    .icons as Record<string, { body: string }>;
  return Object.hasOwn(icons, name) ? icons[name]?.body : undefined;
};

export const icon = (body: string, x: number, y: number, size: number) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 32 32">${body}</svg>`;

export const escape = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** Returns the width of a text at a font size of 1. */
export const widthOf = memoized((text) => {
  const box = new (resvg().Resvg)(svg(1000, 1000, `<text font-size="100">${escape(text)}</text>`), options).getBBox();
  return box ? (box.x + box.width) / 100 : 0;
});

/** Breaks between words only. */
const breakLines = (text: string, width: number) =>
  text.split(' ').reduce<string[]>((lines, word) => {
    const longer = `${lines.at(-1)} ${word}`;
    return lines.length && widthOf(longer) <= width ? [...lines.slice(0, -1), longer] : [...lines, word];
  }, []);

const LINE_HEIGHT = 1.2;

interface Box {
  left: number;
  middle: number;
  width: number;
  height: number;
}

/** Breaks a text into lines, and shrinks the font from `size` until they fit the box. */
export function fit(text: string, box: Pick<Box, 'width' | 'height'>, size: number): { lines: string[]; size: number } {
  const lines = breakLines(text, box.width / size);
  const fits =
    lines.length * size * LINE_HEIGHT <= box.height && lines.every((line) => widthOf(line) * size <= box.width);
  return fits || size < 4 ? { lines, size } : fit(text, box, size * 0.94);
}

/** Returns a text as a block that is vertically centred in its box. */
export function textBlock(text: string, box: Box, largest: number, color: string) {
  const { lines, size } = fit(text, box, largest);
  const first = box.middle - ((lines.length - 1) * size * LINE_HEIGHT) / 2 + size * 0.36;
  const texts = lines.map(
    (line, index) => `<text x="${box.left}" y="${first + index * size * LINE_HEIGHT}">${escape(line)}</text>`,
  );
  return `<g fill="${escape(color)}" font-size="${size}">${texts.join('')}</g>`;
}
