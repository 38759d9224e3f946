/*
 * Draws a picture in browsers as an `img` that fills a box, or, if it's tinted, as a coloured
 * `div` with the picture as its mask. The box takes the caller's style and size; the picture is
 * positioned absolutely and so never affects the layout. Without an address the box stays empty,
 * which `Image` uses while a failed picture is being retried.
 */
import type { CSSProperties } from 'react';
import { StyleSheet, View, type ImageURISource, type ViewStyle } from 'react-native';
import type { BitmapProps } from './Bitmap';

/** Replaces React Native for Web's `Image`, which loads its file twice, measures itself and renders three times. */
export function Bitmap({
  source,
  alt = '',
  resizeMode = 'cover',
  priority,
  onLoad,
  onLoadEnd,
  onError,
  style,
  testID,
}: BitmapProps) {
  // Accepts a plain address, an object or nothing. The size in an object is a default, as the
  // caller's style comes later in the list.
  const { uri, width, height } = (typeof source === 'string' ? { uri: source } : (source ?? {})) as ImageURISource;
  // `tintColor` isn't a style of a `View`, so it's taken out and used for the mask.
  const { tintColor, ...box } = StyleSheet.flatten(style) ?? {};
  // The mask lets the background show where the picture is opaque, so its shape appears in the
  // tint. There's no `img` in this case, and so none of the callbacks run.
  const maskStyle = { background: String(tintColor), mask: `url("${uri}") center / ${resizeMode} no-repeat` };
  return (
    <View testID={testID} style={[styles.box, { width, height }, box as ViewStyle]}>
      {tintColor ? (
        <div {...(alt && { role: 'img', 'aria-label': alt })} style={{ ...fill, ...maskStyle }} />
      ) : uri ? (
        <img
          src={uri}
          alt={alt}
          decoding="async"
          draggable={false}
          fetchPriority={priority}
          onLoad={() => {
            // `onLoadEnd` follows either outcome, after the more specific callback.
            onLoad?.();
            onLoadEnd?.();
          }}
          onError={() => {
            onError?.({ nativeEvent: { error: `Failed to load ${uri}` } });
            onLoadEnd?.();
          }}
          style={{ ...fill, objectFit: resizeMode }}
        />
      ) : null}
    </View>
  );
}

/**
 * Ignoring the pointer leaves presses to the elements around the picture.
 */
const fill: CSSProperties = {
  position: 'absolute',
  top: 0,
  left: 0,
  width: '100%',
  height: '100%',
  pointerEvents: 'none',
};
/**
 * Clips the picture to the box, for example at rounded corners.
 */
const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
