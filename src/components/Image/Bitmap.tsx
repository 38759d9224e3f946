import { Image as CachingImage } from 'expo-image';
import { Image, StyleSheet, type ImageProps } from 'react-native';

export type BitmapProps = Pick<ImageProps, 'source' | 'alt' | 'style' | 'testID'> & {
  resizeMode?: 'contain' | 'cover';
  /** Relative to other pictures that load at the same time. */
  priority?: 'low' | 'high';
  /** In browsers, a tinted picture has no events. */
  onLoad?: () => void;
  /** Also called after a failure. */
  onLoadEnd?: () => void;
  onError?: (event: { nativeEvent: { error: unknown } }) => void;
};

export function Bitmap({ source, alt, resizeMode = 'cover', onError, style, ...props }: BitmapProps) {
  const { tintColor, ...box } = StyleSheet.flatten(style) ?? {};
  // Unlike React Native's `Image`, expo-image doesn't default to the size of a bundled picture.
  const { width, height } = (typeof source === 'number' && Image.resolveAssetSource(source)) || {};
  return (
    <CachingImage
      {...props}
      source={source as number}
      accessible={Boolean(alt)}
      accessibilityLabel={alt}
      contentFit={resizeMode}
      cachePolicy="memory-disk"
      tintColor={tintColor as string | undefined}
      onError={onError && (({ error }) => onError({ nativeEvent: { error } }))}
      style={[{ width, height }, box]}
    />
  );
}
