import type { ImageStyle } from 'react-native';
import { splitKitStyle, useTheme, type KitStyleProps } from '@/theme';
import { Bitmap, type BitmapProps } from './Bitmap';

export type ImageProps = BitmapProps & KitStyleProps;

/** A picture that takes style props and theme tokens. */
export function Image({ style, ...props }: ImageProps) {
  const { style: kitStyle, rest } = splitKitStyle(props, useTheme());
  return <Bitmap {...rest} style={[kitStyle as ImageStyle, style]} />;
}
