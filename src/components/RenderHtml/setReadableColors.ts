import { isDomElement, type Node } from '@native-html/render';
import { processColor } from 'react-native';
import { defaultColors } from '@/theme/colors';
import { brightnessOf, isLightColor } from '@/theme/isLightColor';

const { black, white, gray } = defaultColors;

export const textColor: string = gray[600];
/** The elements that don't inherit their colour. */
export const tagColors: Record<string, string | undefined> = { a: '#245dc1', pre: gray[800] };

/** The difference in brightness, out of 255, that a text needs to its background. */
const READABLE_DIFFERENCE = 64;

/** Returns the first value of a CSS property, which for a background may be followed by a picture. */
const valueOf = (property: string, style: string) =>
  new RegExp(`(?:^|;)\\s*${property}\\s*:\\s*([^\\s;(]+(?:\\([^)]*\\))?)`, 'i').exec(style)?.[1];

/** Excludes colours that are more than half transparent, and words such as "inherit". */
const isOpaqueColor = (value?: string) => Number(processColor(value)) >>> 24 > 127;

/**
 * Keeps the colours that the retailer gave to boxes and texts, unless a text would be unreadable: its colour may be meant
 * for a gradient or a picture, which aren't rendered, and the default one doesn't suit every box.
 */
export function setReadableColors(nodes: Node[], inherited = { color: textColor, background: white as string }) {
  for (const { tagName, attribs, children } of nodes.filter(isDomElement)) {
    const { style = '' } = attribs;
    const colors = [valueOf('color', style), attribs.color];
    const backgrounds = [valueOf('background(?:-color)?', style), attribs.bgcolor];
    const ownBackground = backgrounds.find(isOpaqueColor);
    const defaultColor = tagColors[tagName] ?? inherited.color;
    const background = ownBackground ?? inherited.background;

    const isReadable = (color?: string) =>
      color && Math.abs(brightnessOf(color) - brightnessOf(background)) > READABLE_DIFFERENCE;
    const color =
      [colors.find(isOpaqueColor), defaultColor, inherited.color, textColor].find(isReadable) ??
      (isLightColor(background) ? black : white);

    const styles = [style];
    if (backgrounds.some(Boolean)) styles.push(`background-color: ${ownBackground ?? 'transparent'}`);
    if (colors.some(Boolean) || color !== defaultColor) styles.push(`color: ${color}`);
    attribs.style = styles.join(';');
    setReadableColors(children, { color, background });
  }
}
