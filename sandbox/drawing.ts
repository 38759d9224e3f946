import { readFileSync } from 'node:fs';

const options = {
  font: {
    loadSystemFonts: false,
    fontFiles: [require.resolve('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf')],
    defaultFontFamily: 'Poppins',
  },
};
/** Loaded with the first picture: most tests ask for none. */
const resvg = () => require('@resvg/resvg-js') as typeof import('@resvg/resvg-js');

function remembered<Result>(make: (key: string) => Result) {
  const known = new Map<string, Result>();
  return (key: string) => known.get(key) ?? known.set(key, make(key)).get(key)!;
}

/** A small drawing gets more pixels than its size says, so that it's sharp on a phone. */
export function svg(width: number, height: number, content: string) {
  const scale = Math.max(width, height) <= 500 ? 2 : 1;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
}

const render = remembered(async (drawing) => (await resvg().renderAsync(drawing, options)).asPng());

/** Phones show no SVG. Each drawing is rendered once, beside the thread that answers the app. */
export const pngResponse = async (drawing: string, headers: Record<string, string> = {}) =>
  new Response(new Uint8Array(await render(drawing)), { headers: { 'content-type': 'image/png', ...headers } });

let icons: Record<string, { body: string }> | undefined;

/** The set is 9 MB: read when the first picture is asked for. */
export const iconBody = (name: string) => {
  icons ??= JSON.parse(readFileSync(require.resolve('@iconify-json/fluent-emoji-flat/icons.json'), 'utf8'))
    .icons as Record<string, { body: string }>;
  return Object.hasOwn(icons, name) ? icons[name]?.body : undefined;
};

export const icon = (body: string, x: number, y: number, size: number) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 32 32">${body}</svg>`;

export const escape = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** The width of a text at a font size of 1. */
export const widthOf = remembered((text) => {
  const box = new (resvg().Resvg)(svg(1000, 1000, `<text font-size="100">${escape(text)}</text>`), options).getBBox();
  return box ? (box.x + box.width) / 100 : 0;
});

/** Never inside a word. */
const breakLines = (text: string, width: number) =>
  text.split(' ').reduce<string[]>((done, word) => {
    const longer = `${done.at(-1)} ${word}`;
    return done.length && widthOf(longer) <= width ? [...done.slice(0, -1), longer] : [...done, word];
  }, []);

const LINE = 1.2;

interface Place {
  left: number;
  middle: number;
  width: number;
  height: number;
}

/** The lines of a text and the font size, at most `size`, at which they stay inside their place. */
export function fit(
  text: string,
  place: Pick<Place, 'width' | 'height'>,
  size: number,
): { lines: string[]; size: number } {
  const lines = breakLines(text, place.width / size);
  const fits = lines.length * size * LINE <= place.height && lines.every((line) => widthOf(line) * size <= place.width);
  return fits || size < 4 ? { lines, size } : fit(text, place, size * 0.94);
}

/** A text as a block around the middle height of its place. */
export function words(text: string, place: Place, largest: number, color: string) {
  const { lines, size } = fit(text, place, largest);
  const first = place.middle - ((lines.length - 1) * size * LINE) / 2 + size * 0.36;
  const texts = lines.map(
    (line, index) => `<text x="${place.left}" y="${first + index * size * LINE}">${escape(line)}</text>`,
  );
  return `<g fill="${escape(color)}" font-size="${size}">${texts.join('')}</g>`;
}
