import { useEffectEvent, useLayoutEffect, useState, type CSSProperties } from 'react';
import { StyleSheet, View, type ImageURISource, type ViewStyle } from 'react-native';
import type { BitmapProps } from './Bitmap';

/** Replaces React Native for Web's `Image`, which loads its file twice, measures itself and renders three times. */
export function Bitmap({
  source,
  alt = '',
  resizeMode = 'cover',
  priority,
  onLoadStart,
  onLoadEnd,
  onError,
  style,
  testID,
}: BitmapProps) {
  const { uri, width, height } = (typeof source === 'string' ? { uri: source } : (source ?? {})) as ImageURISource;
  const { tintColor, ...box } = StyleSheet.flatten(style) ?? {};
  const [failed, setFailed] = useState<string>();
  const fail = () => {
    setFailed(uri);
    onError?.({ nativeEvent: { error: `Failed to load ${uri}` } });
    onLoadEnd?.();
  };
  const start = useEffectEvent(() => onLoadStart?.());
  // A layout effect, because a cached picture has loaded before a normal effect runs.
  useLayoutEffect(() => {
    if (uri) start();
  }, [uri]);

  const maskStyle = { background: String(tintColor), mask: `url("${uri}") center / ${resizeMode} no-repeat` };
  // A CSS mask has no load events: for a parent that needs them, a hidden `img` is rendered too.
  const needsImg = !!uri && uri !== failed && (!tintColor || !!onLoadEnd || !!onError);
  return (
    <View testID={testID} style={[styles.box, { width, height }, box as ViewStyle]}>
      {tintColor && <div {...(alt && { role: 'img', 'aria-label': alt })} style={{ ...fill, ...maskStyle }} />}
      {needsImg && (
        <img
          src={uri}
          alt={alt}
          decoding="async"
          draggable={false}
          fetchPriority={priority}
          hidden={Boolean(tintColor)}
          onLoad={() => onLoadEnd?.()}
          onError={fail}
          style={{ ...fill, objectFit: resizeMode }}
        />
      )}
    </View>
  );
}

const fill: CSSProperties = {
  position: 'absolute',
  top: 0,
  left: 0,
  width: '100%',
  height: '100%',
  pointerEvents: 'none',
};
const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
