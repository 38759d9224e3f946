import { isDomElement, type Node } from '@native-html/render';
import { processColor } from 'react-native';
import { defaultColors } from '@/theme/colors';

const { black, white, gray } = defaultColors;

export const textColor: string = gray[600];
/** The elements that don't inherit their colour. */
export const tagColors: Record<string, string | undefined> = { a: '#245dc1', pre: gray[800], mark: black };
/** The elements that have a background without being given one. */
const tagBackgrounds: Record<string, string | undefined> = { mark: 'yellow' };

/** The contrast that a text needs to its background. A colour that the retailer chose may be less clear than ours. */
const MIN_CONTRAST = { chosen: 1.6, ours: 3 };

/** Returns the relative luminance of WCAG, from 0 for black to 1 for white. */
function luminanceOf(color: string) {
  const rgb = Number(processColor(color));
  const [red, green, blue] = [rgb >> 16, rgb >> 8, rgb].map((channel) => {
    const value = (channel & 255) / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
}

/** Returns the contrast ratio of WCAG, from 1 to 21. */
function contrastOf(...colors: [string, string]) {
  const [darker, lighter] = colors.map(luminanceOf).sort((a, b) => a - b);
  return (lighter! + 0.05) / (darker! + 0.05);
}

/** The gradients and pictures of a style, which aren't rendered. */
const pictures = /url\([^)]*\)|gradient\((?:[^()]|\([^()]*\))*\)/gi;

/** Returns the last valid colour that a style declares for a property, unless it's more than half transparent. */
function colorOf(property: string, style: string) {
  const values = style.matchAll(new RegExp(`(?:^|;)\\s*${property}\\s*:([^;]*)`, 'gi'));
  const color = [...values]
    // The renderer doesn't know any other notation.
    .flatMap(([, value]) => value!.toLowerCase().match(/(?:rgb|hsl)a?\([\d,%. ]+\)|[#\w-]+/g) ?? [])
    .findLast((word) => processColor(word) != null);
  return Number(processColor(color)) >>> 24 > 127 ? color : undefined;
}

/**
 * Keeps the colours that the retailer gave to boxes and texts, unless a text would be unreadable: its colour may be meant
 * for a gradient or a picture, which aren't rendered, and the default one doesn't suit every box.
 */
export function setReadableColors(
  nodes: Node[],
  inherited = { color: textColor, minContrast: MIN_CONTRAST.ours, background: white as string },
) {
  for (const { tagName, attribs, children } of nodes.filter(isDomElement)) {
    const { style = '', color: fontColor, bgcolor = tagBackgrounds[tagName] } = attribs;
    // Styles override attributes.
    const declared = `color: ${fontColor}; background: ${bgcolor}; ${style.replace(pictures, '')}`;
    const ownBackground = colorOf('background(?:-color)?', declared);
    const background = ownBackground ?? inherited.background;

    const candidates: [color: string | undefined, minContrast: number][] = [
      [colorOf('color', declared), MIN_CONTRAST.chosen],
      [tagColors[tagName], MIN_CONTRAST.ours],
      [inherited.color, inherited.minContrast],
      ...[textColor, white, black].map((color): [string, number] => [color, MIN_CONTRAST.ours]),
    ];
    const [color, minContrast] = candidates.find(([color, min]) => color && contrastOf(color, background) >= min)!;

    const styles = [style];
    if (ownBackground || /background/i.test(style)) styles.push(`background-color: ${ownBackground ?? 'transparent'}`);
    if (color !== (tagColors[tagName] ?? inherited.color) || /color/i.test(style)) styles.push(`color: ${color}`);
    attribs.style = styles.join(';');
    setReadableColors(children, { color: color!, minContrast, background });
  }
}
