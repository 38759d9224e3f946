import { useState, type CSSProperties } from 'react';
import { StyleSheet, View, type ImageURISource, type ViewStyle } from 'react-native';
import type { BitmapProps } from './Bitmap';

/** The framework's own picture loads its file twice over, is measured, and is drawn three times until it shows. */
export function Bitmap({ source, alt = '', resizeMode = 'cover', onError, style, testID }: BitmapProps) {
  const { uri, width, height } = (typeof source === 'string' ? { uri: source } : (source ?? {})) as ImageURISource;
  const { tintColor, ...box } = StyleSheet.flatten(style) ?? {};
  const [failed, setFailed] = useState<string>();
  const fail = () => {
    setFailed(uri);
    onError?.({ nativeEvent: { error: `Failed to load ${uri}` } });
  };

  const silhouette = { background: String(tintColor), mask: `url("${uri}") center / ${resizeMode} no-repeat` };
  return (
    <View testID={testID} style={[styles.box, { width, height }, box as ViewStyle]}>
      {tintColor ? (
        <div {...(alt && { role: 'img', 'aria-label': alt })} style={{ ...fill, ...silhouette }} />
      ) : uri && uri !== failed ? (
        <img
          src={uri}
          alt={alt}
          decoding="async"
          draggable={false}
          onError={fail}
          style={{ ...fill, objectFit: resizeMode }}
        />
      ) : null}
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
