import { Image as PlatformImage, type ImageProps as PlatformImageProps, type ImageStyle } from 'react-native';
import { splitKitStyle, useTheme, type KitStyleProps } from '@/theme';

export type ImageProps = Omit<PlatformImageProps, 'width' | 'height'> & KitStyleProps;

/** A picture that takes its size and place in tokens. */
export function Image({ style, ...props }: ImageProps) {
  const { style: own, rest } = splitKitStyle(props, useTheme());
  return <PlatformImage {...rest} style={[own as ImageStyle, style]} />;
}
