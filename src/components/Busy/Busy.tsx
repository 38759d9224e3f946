import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useColorString, type Color } from '@/theme';

interface BusyProps {
  busy: boolean;
  color: Color;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Shows a spinner in place of the content. The content keeps its space, so that nothing jumps. */
export function Busy({ busy, color, style, children }: BusyProps) {
  const spinnerColor = useColorString(color);
  return (
    <>
      <View aria-hidden={busy} style={[style, busy && styles.hidden]}>
        {children}
      </View>
      {busy && <ActivityIndicator aria-hidden size="small" color={spinnerColor} style={StyleSheet.absoluteFill} />}
    </>
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
