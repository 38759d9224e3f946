import type { ReactNode } from 'react';
import { Platform, Text as PlatformText, type TextProps as PlatformTextProps, type TextStyle } from 'react-native';
import {
  composeClientColors,
  splitKitStyle,
  useTheme,
  type Color,
  type ColorSchemeProps,
  type FontSize,
  type FontWeight,
  type KitStyleProps,
} from '@/theme';
import { keyFromData, translate, type TranslationValues } from '@/translations';
import { fittingLineHeight } from '@/utils/fittingLineHeight';
import { boldRuns, capitalizeWords, joinPrices } from './runs';

/** A lone string is a translation key; with `raw` it's shown as it is: names, prices, addresses. */
export interface TranslatedChildren {
  children?: ReactNode;
  raw?: boolean;
  i18nProps?: TranslationValues;
}

export type TextStyleProps = KitStyleProps &
  ColorSchemeProps &
  Pick<TextStyle, 'textAlign' | 'letterSpacing' | 'fontStyle'> & {
    color?: Color;
    fontSize?: FontSize | number | `${number}px`;
    fontWeight?: `${FontWeight}`;
    lineHeight?: number | `${number}px`;
    textDecoration?: TextStyle['textDecorationLine'];
    /** Uses the retailer's alternative font, if there is one. */
    alternative?: boolean;
    capitalize?: boolean;
  };

export type TextProps = Omit<PlatformTextProps, 'children'> & TextStyleProps & TranslatedChildren;

/** Returns the lowest line height at which no letter is cut off. */
function minLineHeight(size: number, numberOfLines?: number) {
  // iOS takes the missing height off the top of the line alone, and so off the accents of capitals.
  if (Platform.OS === 'ios') return Math.round(size * 1.4);
  // Text with `numberOfLines` is clipped to its box: in a lower line a "g" would lose its descender.
  return numberOfLines ? Math.ceil(size * 1.26) : 0;
}

/** The component for every text. Pairs of "**" in it mark bold parts. */
export function Text({
  children,
  raw,
  i18nProps,
  capitalize,
  alternative,
  colorScheme,
  schemeMode,
  reverseScheme,
  compositeColorScheme,
  color,
  fontSize = 'sm',
  fontWeight = '400',
  fontStyle,
  lineHeight,
  letterSpacing,
  textAlign,
  textDecoration,
  style,
  ...props
}: TextProps) {
  const theme = useTheme();
  const scheme = composeClientColors(theme.colors, { colorScheme, schemeMode, reverseScheme, compositeColorScheme });
  const { style: kitStyle, rest } = splitKitStyle(props, theme);
  const { family, sizes } = theme.fonts[alternative ? 'alternative' : 'text'];
  const size = sizes[fontSize as FontSize] ?? Number.parseFloat(String(fontSize));
  const line = lineHeight ? Number.parseFloat(String(lineHeight)) : Math.round(size * (size < 20 ? 1.4 : 1.2));

  Object.assign(kitStyle, {
    color: color ? (theme.palette[color] ?? color) : (scheme?.color ?? theme.colors.gray[800]),
    fontFamily: family,
    fontSize: size,
    fontWeight,
    fontStyle,
    lineHeight: fittingLineHeight(Math.max(line, minLineHeight(size, props.numberOfLines))),
    letterSpacing,
    textAlign,
    textDecorationLine: textDecoration,
  });

  // Browsers add the "…" to a line without centring it again, and its last dots would be clipped.
  if (textAlign === 'center' && rest.numberOfLines! > 1) Object.assign(kitStyle, { overflowX: 'visible' });

  let content: ReactNode = children;
  if (typeof children === 'string') {
    const text = raw ? children : translate(keyFromData(children), i18nProps);
    content = boldRuns(joinPrices(capitalize ? capitalizeWords(text) : text)).map(({ text, bold }, index) =>
      bold ? (
        <PlatformText key={index} accessibilityRole="text" style={{ fontWeight: '700' }}>
          {text}
        </PlatformText>
      ) : (
        text
      ),
    );
  }

  // Level 1 is the screen's own title, in its header.
  const level = (rest.role === 'heading' || rest.accessibilityRole === 'header') && { 'aria-level': 2 };
  return (
    <PlatformText accessibilityRole="text" {...level} {...rest} style={style ? [kitStyle, style] : kitStyle}>
      {content}
    </PlatformText>
  );
}
