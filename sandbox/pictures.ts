/*
 * Builds URLs of generated pictures and serves them. The options travel as query parameters and
 * the icon names as the path, so both ends must agree on the keys and on the "+" between names. A
 * request is split back into names, drawn as an SVG in one of four layouts and returned as a PNG.
 * The layout depends on the tiling option, the presence of a text and the proportions of the
 * picture.
 */
import type { Domain } from './domain';
import { escape, icon, iconBody, pngResponse, svg, textBlock } from './drawing';

type Options = {
  /** Background colour; transparent by default. */
  background?: string;
  /** A short text beside or above the icons. */
  text?: string;
  textColor?: string;
  width?: number;
  height?: number;
  /** Corner radius. */
  corner?: number;
  /** Tiles the picture with small, faint icons, for use behind a screen. */
  tiled?: boolean;
};

/**
 * Returns the URL of a generated picture: icons of the set "Fluent Emoji Flat" on a plain background, with an optional
 * short text.
 */
export function picture(icons: string[], options: Options = {}) {
  // Undefined options are dropped, since String() would turn them into the text "undefined" and
  // the drawing would take that as a value.
  const query = new URLSearchParams(
    Object.entries(options).flatMap(([key, value]) => (value === undefined ? [] : [[key, String(value)]])),
  );
  return `/images/${icons.join('+')}.png${query.size ? `?${query}` : ''}`;
}

/** Returns the URL of a flag's logo, on white so that it's readable on any header. */
export const logo = (name: string, icon: string, color?: string | null) =>
  picture([icon], {
    text: name,
    textColor: color ?? '#2c2c2c',
    background: '#ffffff',
    width: 60 + name.length * 17,
    height: 64,
    corner: 16,
  });

/** Draws a faint pattern of icons. Every second row is shifted by half a step. */
function tile(bodies: string[], step: number) {
  // Each row starts one icon further in the list, so the same icon doesn't line up in a column. An
  // icon is half a step wide, so the last one of a shifted row ends exactly at the pattern's edge
  // and isn't cut off.
  const row = (_: string, y: number) =>
    bodies.map((_body, x) =>
      icon(bodies[(x + y) % bodies.length]!, (x + (y % 2) / 2) * step, (y + 0.25) * step, step / 2),
    );
  const patternSize = bodies.length * step;
  return (
    `<pattern id="tiled" width="${patternSize}" height="${patternSize}" patternUnits="userSpaceOnUse">${bodies.flatMap(row).join('')}</pattern>` +
    '<rect width="100%" height="100%" fill="url(#tiled)" opacity="0.14"/>'
  );
}

function content(bodies: string[], width: number, height: number, params: URLSearchParams) {
  // Tiling comes first and ignores any text. The step is a quarter of the width, so the icons are
  // an eighth of it.
  if (params.has('tiled')) return tile(bodies, width / 4);

  const text = params.get('text');
  const color = params.get('textColor') ?? '#ffffff';
  // A low picture with a text is a logo: one icon at the left, and the text from x = height
  // onwards. At a height of 64 the icon measures 43.52 with a margin of 10.24 around it. Further
  // icons aren't drawn.
  const isLogo = text && height <= 80;
  if (isLogo) {
    const size = height * 0.68;
    const margin = (height - size) / 2;
    const box = { left: height, middle: height / 2, width: width - height - margin, height: height * 0.6 };
    return icon(bodies[0]!, margin, margin, size) + textBlock(text, box, height * 0.42, color);
  }

  // Tall pictures have the text above the icons. At 320 by 320 with one icon, the icon measures
  // min(160, 275.2) = 160 and starts at y = 300.8 - 160 = 140.8, which leaves the space above it
  // for the text.
  const isTall = text && height > width * 0.8;
  if (isTall) {
    const size = Math.min(height * 0.5, (width * 0.86) / bodies.length);
    const [left, top] = [(width - size * bodies.length) / 2, height * 0.94 - size];
    const [fontSize, margin] = [width * 0.1, width * 0.08];
    return (
      bodies.map((body, index) => icon(body, left + index * size, top, size)).join('') +
      textBlock(
        text,
        { left: margin, middle: top / 2, width: width - margin * 2, height: top - margin },
        fontSize,
        color,
      )
    );
  }

  // The row of icons may take 86% of the width, or 40% if it shares the picture with a text, but
  // no icon is higher than 68% of the height.
  const size = Math.min(height * 0.68, (width * (text ? 0.4 : 0.86)) / bodies.length);
  const top = (height - size) / 2;
  // Beside a text, the icons keep the same distance from the right edge as from the top, up to 6%
  // of the width.
  const left = text ? width - size * bodies.length - Math.min(top, width * 0.06) : (width - size * bodies.length) / 2;
  const row = bodies.map((body, index) => icon(body, left + index * size, top, size)).join('');
  if (!text) return row;

  const fontSize = height * 0.13;
  const margin = height * 0.12;
  const box = { left: margin, middle: height / 2, width: left - margin * 1.5, height: height - margin * 2 };
  return row + textBlock(text, box, fontSize, color);
}

function draw(names: string[], params: URLSearchParams) {
  const bodies = names.map(iconBody).filter((body) => body !== undefined);
  // A single unknown icon fails the whole picture, and the route turns that into a 404.
  if (bodies.length < names.length) return undefined;
  // A missing, zero or non-numeric length becomes 320, and others are limited to between 1 and
  // 4000: "-5" gives 1 and "9000" gives 4000.
  const length = (key: string) => Math.min(4000, Math.max(1, Number(params.get(key)) || 320));
  const [width, height] = [length('width'), length('height')];
  const [background, corner] = [params.get('background'), Number(params.get('corner')) || 0];
  const backgroundShape = background
    ? `<rect width="100%" height="100%" rx="${corner}" fill="${escape(background)}"/>`
    : '';
  // SVG paints in document order, so the background has to come before the content.
  return svg(width, height, backgroundShape + content(bodies, width, height, params));
}

export const pictures: Domain = {
  routes: {
    '/images/': ({ pathname, searchParams }) => {
      // decodeURIComponent leaves "+" alone, so it still separates the names here:
      // "/images/a+b.png" gives "a" and "b".
      const names = decodeURIComponent(pathname)
        .replace(/^\/images\/|\.png$/g, '')
        .split('+');
      const drawing = draw(names, searchParams);
      if (!drawing) return new Response('No such picture', { status: 404 });
      return pngResponse(drawing, { 'cache-control': 'max-age=86400' });
    },
  },
};
