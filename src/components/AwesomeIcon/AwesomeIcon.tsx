import { Text as PlatformText, type TextProps } from 'react-native';
import { composeClientColors, useTheme, type Color, type ColorSchemeProps, type FontSize } from '@/theme';
import { fittingLineHeight } from '@/utils/fittingLineHeight';
import { findGlyph, type IconType } from './glyphs';

export type AwesomeIconProps = Omit<TextProps, 'children'> &
  ColorSchemeProps & {
    /** A Font Awesome name, current or from an older version. */
    icon: string;
    type?: IconType;
    size?: FontSize | number;
    /** Overridden by the colour scheme. */
    color?: Color;
  };

/** One glyph of the icon font. Screen readers skip it: the control around it has the label. */
export function AwesomeIcon({
  icon,
  type = 'solid',
  size = 'lg',
  color = 'gray.800',
  colorScheme,
  schemeMode,
  reverseScheme,
  compositeColorScheme,
  style,
  ...rest
}: AwesomeIconProps) {
  const { colors, palette, fontSizes } = useTheme();
  const scheme = composeClientColors(colors, { colorScheme, schemeMode, reverseScheme, compositeColorScheme });
  const glyph = findGlyph(icon, type);
  const fontSize = typeof size === 'number' ? size : fontSizes[size];

  return (
    <PlatformText
      aria-hidden
      allowFontScaling={false}
      {...rest}
      style={[
        {
          color: scheme?.color ?? palette[color] ?? color,
          fontFamily: glyph.fontFamily,
          fontSize,
          lineHeight: fittingLineHeight(fontSize),
          minWidth: fontSize,
          minHeight: fontSize,
          textAlign: 'center',
        },
        style,
      ]}
    >
      {glyph.text}
    </PlatformText>
  );
}
