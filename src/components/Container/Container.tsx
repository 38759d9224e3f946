import { View, type ViewProps } from 'react-native';
import { composeClientColors, splitKitStyle, useTheme, type BoxStyleProps, type ColorSchemeProps } from '@/theme';

export type ContainerProps = ViewProps & BoxStyleProps & ColorSchemeProps;

/** The kit's `View`: it takes style props, theme tokens and colour schemes. */
export function Container({
  colorScheme,
  schemeMode,
  reverseScheme,
  compositeColorScheme,
  style,
  ...props
}: ContainerProps) {
  // The React Compiler would only cost time here: the props are new objects at every render, so nothing can be reused.
  'use no memo';
  const theme = useTheme();
  const scheme = composeClientColors(theme.colors, { colorScheme, schemeMode, reverseScheme, compositeColorScheme });
  const { style: kitStyle, rest } = splitKitStyle(props, theme);
  kitStyle.backgroundColor = kitStyle.backgroundColor ?? scheme?.backgroundColor;
  return <View {...rest} style={style ? [kitStyle, style] : kitStyle} />;
}
