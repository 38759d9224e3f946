import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Text } from '@/components/Text/Text';
import { snackBarList, type SnackBar } from '@/hooks/snackBarList';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useTheme } from '@/theme';

const icons = { success: 'check', warning: 'circle-info', danger: 'triangle-exclamation', info: 'info-circle' };

const HEIGHT = 80;
const useNativeDriver = false;

/** The current snack bars, one below the other. */
export function SnackBarList() {
  const bars = useSyncExternalStore(snackBarList.subscribe, snackBarList.get);
  const { top } = useSafeAreaInsets();
  return (
    <View role="status" style={[styles.list, { paddingTop: top }]}>
      {bars.map((bar) => (
        <SnackBarView key={bar.id} {...bar} />
      ))}
    </View>
  );
}

function SnackBarView({ id, message, kind }: SnackBar) {
  const { backgroundColor, color } = useTheme().colors[kind];
  const reduceMotion = useReducedMotion();
  const [offset] = useState(() => new Animated.ValueXY({ x: 0, y: reduceMotion ? 0 : -HEIGHT }));

  useEffect(() => {
    Animated.timing(offset, { toValue: { x: 0, y: 0 }, duration: 200, useNativeDriver }).start();
  }, [offset]);

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 || dy < -8,
      onPanResponderMove: (_, { dx, dy }) => offset.setValue({ x: dx, y: Math.min(0, dy) }),
      onPanResponderRelease: (_, { dx, dy }) => {
        if (Math.abs(dx) > 80 || dy < -HEIGHT / 4) snackBarList.hide(id);
        else Animated.timing(offset, { toValue: { x: 0, y: 0 }, duration: 150, useNativeDriver }).start();
      },
    }),
  );

  return (
    <Animated.View {...panHandlers} style={{ transform: offset.getTranslateTransform() }}>
      {/* A message may cover the button that's needed next. To screen readers it stays plain text. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID={`snackBar_${kind}`}
        style={[
          styles.bar,
          {
            backgroundColor,
            borderLeftColor: color,
            boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 6, color: `${color}55` }],
          },
        ]}
        onPress={() => snackBarList.hide(id)}
      >
        <AwesomeIcon icon={icons[kind]} size="lg" color={`${kind}.color`} />
        <Text raw fontSize="md" color={`${kind}.color`} style={styles.text}>
          {message}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  list: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderLeftWidth: 10,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  // `minWidth: 0` lets browsers break a word that is longer than the line.
  text: { flex: 1, minWidth: 0 },
});
