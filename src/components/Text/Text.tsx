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
import { boldRuns, capitalizeWords } from './runs';

/** A lone string is the key of a catalogue text; with `raw` it's shown as it stands: names, prices, addresses. */
export interface TranslatedChildren {
  children?: ReactNode;
  raw?: boolean;
  i18nProps?: TranslationValues;
}

export type TextLook = KitStyleProps &
  ColorSchemeProps &
  Pick<TextStyle, 'textAlign' | 'letterSpacing' | 'fontStyle'> & {
    color?: Color;
    fontSize?: FontSize | number | `${number}px`;
    fontWeight?: `${FontWeight}`;
    lineHeight?: number | `${number}px`;
    textDecoration?: TextStyle['textDecorationLine'];
    /** In the family that the retailer chose for such texts. */
    alternative?: boolean;
    capitalize?: boolean;
  };

export type TextProps = Omit<PlatformTextProps, 'children'> & TextLook & TranslatedChildren;

/** How high a line must be at least, for the sake of its letters. */
function leastLine(size: number, numberOfLines?: number) {
  // iOS takes what a line is lower than its font from above alone, and so from the accents of capitals.
  if (Platform.OS === 'ios') return Math.round(size * 1.4);
  // What has a limit of lines is cut off at its box: in a lower line a "g" would lose its foot.
  return numberOfLines ? Math.ceil(size * 1.26) : 0;
}

/** Every text on screen; pairs of "**" in it mark bold runs. */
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
  const { style: own, rest } = splitKitStyle(props, theme);
  const { family, sizes } = theme.fonts[alternative ? 'alternative' : 'text'];
  const size = sizes[fontSize as FontSize] ?? Number.parseFloat(String(fontSize));
  const line = lineHeight ? Number.parseFloat(String(lineHeight)) : Math.round(size * (size < 20 ? 1.4 : 1.2));

  Object.assign(own, {
    color: color ? (theme.palette[color] ?? color) : (scheme?.color ?? theme.colors.gray[800]),
    fontFamily: family,
    fontSize: size,
    fontWeight,
    fontStyle,
    lineHeight: Math.max(line, leastLine(size, props.numberOfLines)),
    letterSpacing,
    textAlign,
    textDecorationLine: textDecoration,
  });

  // Browsers put the "…" behind a line that stays centred, where its last dots would be cut off.
  if (textAlign === 'center' && rest.numberOfLines! > 1) Object.assign(own, { overflowX: 'visible' });

  let shown: ReactNode = children;
  if (typeof children === 'string') {
    const text = raw ? children : translate(keyFromData(children), i18nProps);
    shown = boldRuns(capitalize ? capitalizeWords(text) : text).map(({ text, bold }, index) =>
      bold ? (
        <PlatformText key={index} accessibilityRole="text" style={{ fontWeight: '700' }}>
          {text}
        </PlatformText>
      ) : (
        text
      ),
    );
  }

  // The first level is the screen's own, which its frame gives.
  const level = (rest.role === 'heading' || rest.accessibilityRole === 'header') && { 'aria-level': 2 };
  return (
    <PlatformText accessibilityRole="text" {...level} {...rest} style={style ? [own, style] : own}>
      {shown}
    </PlatformText>
  );
}
