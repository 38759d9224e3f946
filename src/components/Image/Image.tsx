import type { ImageStyle } from 'react-native';
import { splitKitStyle, useTheme, type KitStyleProps } from '@/theme';
import { Bitmap, type BitmapProps } from './Bitmap';

export type ImageProps = BitmapProps & KitStyleProps;

/** A picture that takes its size and place in tokens. */
export function Image({ style, ...props }: ImageProps) {
  const { style: own, rest } = splitKitStyle(props, useTheme());
  return <Bitmap {...rest} style={[own as ImageStyle, style]} />;
}
