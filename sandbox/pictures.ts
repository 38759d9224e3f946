import { readFileSync } from 'node:fs';

import type { Domain } from './domain';

type Look = {
  /** Colour of the ground; none when absent. */
  ground?: string;
  /** A few words on the left of the icons. */
  text?: string;
  textColor?: string;
  width?: number;
  height?: number;
  /** Radius of the corners. */
  corner?: number;
};

/** Address of a drawing: icons of the set "Fluent Emoji Flat" on plain ground, with a short text if wanted. */
export function picture(icons: string[], look: Look = {}) {
  const query = new URLSearchParams(
    Object.entries(look).flatMap(([key, value]) => (value === undefined ? [] : [[key, String(value)]])),
  );
  return `/images/${icons.join('+')}.svg${query.size ? `?${query}` : ''}`;
}

/** A brand's sign: white, so that it reads on any header. */
export const logo = (name: string, icon: string, color?: string | null) =>
  picture([icon], {
    text: name,
    textColor: color ?? '#2c2c2c',
    ground: '#ffffff',
    width: 60 + name.length * 17,
    height: 64,
    corner: 16,
  });

let icons: Record<string, { body: string }> | undefined;

/** The set is 9 MB: read when the first picture is asked for. */
const iconBody = (name: string) => {
  icons ??= JSON.parse(readFileSync(require.resolve('@iconify-json/fluent-emoji-flat/icons.json'), 'utf8'))
    .icons as Record<string, { body: string }>;
  return Object.hasOwn(icons, name) ? icons[name]?.body : undefined;
};

const escape = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** Breaks a text into lines of at most so many characters, never inside a word. */
function lines(text: string, length: number) {
  return text.split(' ').reduce<string[]>((done, word) => {
    const last = done.at(-1);
    if (last !== undefined && last.length + word.length < length) return [...done.slice(0, -1), `${last} ${word}`];
    return [...done, word];
  }, []);
}

export function draw(names: string[], look: URLSearchParams) {
  const number = (key: string, standard: number) => Math.min(4000, Math.max(1, Number(look.get(key)) || standard));
  const width = number('width', 320);
  const height = number('height', 320);
  const text = look.get('text') ?? '';
  const bodies = names.map(iconBody);
  if (!bodies.length || bodies.includes(undefined)) return undefined;

  const size = Math.min(height * 0.68, (width * (text ? 0.4 : 0.86)) / bodies.length);
  const margin = (height - size) / 2;
  const isSign = text !== '' && bodies.length === 1 && height <= 80;
  const row = size * bodies.length;
  const left = isSign ? margin : text ? width - row - margin : (width - row) / 2;
  const drawnIcons = bodies.map(
    (body, index) =>
      `<svg x="${left + index * size}" y="${margin}" width="${size}" height="${size}" viewBox="0 0 32 32">${body}</svg>`,
  );

  const fontSize = isSign ? height * 0.42 : height * 0.13;
  const textLeft = isSign ? left + size + height * 0.15 : height * 0.12;
  const room = isSign ? Infinity : (left - textLeft) / (fontSize * 0.56);
  const written = text ? lines(text, room) : [];
  const top = height / 2 - ((written.length - 1) * fontSize * 1.2) / 2;
  const drawnText = written.map(
    (line, index) =>
      `<text x="${textLeft}" y="${top + index * fontSize * 1.2}" dominant-baseline="central">${escape(line)}</text>`,
  );

  const ground = look.get('ground');
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    ground && `<rect width="100%" height="100%" rx="${Number(look.get('corner')) || 0}" fill="${escape(ground)}"/>`,
    ...drawnIcons,
    `<g fill="${escape(look.get('textColor') ?? '#ffffff')}" font-family="Poppins, Segoe UI, Roboto, Helvetica, Arial, sans-serif" font-weight="700" font-size="${fontSize}">`,
    ...drawnText,
    '</g></svg>',
  ]
    .filter(Boolean)
    .join('');
}

export const pictures: Domain = {
  routes: {
    '/images/': ({ pathname, searchParams }) => {
      const names = decodeURIComponent(pathname)
        .replace(/^\/images\/|\.svg$/g, '')
        .split('+');
      const drawing = draw(names, searchParams);
      if (!drawing) return new Response('No such picture', { status: 404 });
      return new Response(drawing, { headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' } });
    },
  },
};
