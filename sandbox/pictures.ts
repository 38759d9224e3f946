import type { Domain } from './domain';
import { escape, icon, iconBody, pngResponse, svg, words } from './drawing';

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
  /** Strews small, faint icons over the whole ground, for backgrounds. */
  strewn?: boolean;
};

/** Address of a drawing: icons of the set "Fluent Emoji Flat" on plain ground, with a short text if wanted. */
export function picture(icons: string[], look: Look = {}) {
  const query = new URLSearchParams(
    Object.entries(look).flatMap(([key, value]) => (value === undefined ? [] : [[key, String(value)]])),
  );
  return `/images/${icons.join('+')}.png${query.size ? `?${query}` : ''}`;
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

/** A faint pattern in which every second row is set off by half a step. */
function strew(bodies: string[], step: number) {
  const row = (_: string, y: number) =>
    bodies.map((_body, x) =>
      icon(bodies[(x + y) % bodies.length]!, (x + (y % 2) / 2) * step, (y + 0.25) * step, step / 2),
    );
  const side = bodies.length * step;
  return (
    `<pattern id="strewn" width="${side}" height="${side}" patternUnits="userSpaceOnUse">${bodies.flatMap(row).join('')}</pattern>` +
    '<rect width="100%" height="100%" fill="url(#strewn)" opacity="0.14"/>'
  );
}

function content(bodies: string[], width: number, height: number, look: URLSearchParams) {
  if (look.has('strewn')) return strew(bodies, width / 4);

  const text = look.get('text');
  const color = look.get('textColor') ?? '#ffffff';
  const isSign = text && height <= 80;
  if (isSign) {
    const size = height * 0.68;
    const margin = (height - size) / 2;
    const place = { left: height, middle: height / 2, width: width - height - margin, height: height * 0.6 };
    return icon(bodies[0]!, margin, margin, size) + words(text, place, height * 0.42, color);
  }

  const isTall = text && height > width * 0.8;
  if (isTall) {
    const size = Math.min(height * 0.5, (width * 0.86) / bodies.length);
    const [left, top] = [(width - size * bodies.length) / 2, height * 0.94 - size];
    const [fontSize, margin] = [width * 0.1, width * 0.08];
    return (
      bodies.map((body, index) => icon(body, left + index * size, top, size)).join('') +
      words(text, { left: margin, middle: top / 2, width: width - margin * 2, height: top - margin }, fontSize, color)
    );
  }

  const size = Math.min(height * 0.68, (width * (text ? 0.4 : 0.86)) / bodies.length);
  const top = (height - size) / 2;
  const left = text ? width - size * bodies.length - Math.min(top, width * 0.06) : (width - size * bodies.length) / 2;
  const row = bodies.map((body, index) => icon(body, left + index * size, top, size)).join('');
  if (!text) return row;

  const fontSize = height * 0.13;
  const margin = height * 0.12;
  const place = { left: margin, middle: height / 2, width: left - margin * 1.5, height: height - margin * 2 };
  return row + words(text, place, fontSize, color);
}

function draw(names: string[], look: URLSearchParams) {
  const bodies = names.map(iconBody).filter((body) => body !== undefined);
  if (bodies.length < names.length) return undefined;
  const length = (key: string) => Math.min(4000, Math.max(1, Number(look.get(key)) || 320));
  const [width, height] = [length('width'), length('height')];
  const [ground, corner] = [look.get('ground'), Number(look.get('corner')) || 0];
  const back = ground ? `<rect width="100%" height="100%" rx="${corner}" fill="${escape(ground)}"/>` : '';
  return svg(width, height, back + content(bodies, width, height, look));
}

export const pictures: Domain = {
  routes: {
    '/images/': ({ pathname, searchParams }) => {
      const names = decodeURIComponent(pathname)
        .replace(/^\/images\/|\.png$/g, '')
        .split('+');
      const drawing = draw(names, searchParams);
      if (!drawing) return new Response('No such picture', { status: 404 });
      return pngResponse(drawing, { 'cache-control': 'max-age=86400' });
    },
  },
};
