import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { splitKitStyle, useTheme, type BoxStyleProps } from '@/theme';
import { chosenState } from './chosenState';
import { keys } from './keys';

export type TouchableLook = BoxStyleProps & {
  style?: StyleProp<ViewStyle>;
  /** How much of it stays visible while it's pressed. */
  pressedOpacity?: number;
  /** How far around its box it takes touches too: small controls need 44 points. */
  reach?: number;
};

export type TouchableProps = Omit<PressableProps, 'style' | 'children' | 'hitSlop' | 'accessibilityLabel'> &
  TouchableLook & {
    /** What a screen reader says, in words. Only a control that shows a text may go without. */
    accessibilityLabel: string | undefined;
    children?: ReactNode;
    ref?: Ref<View>;
  };

/** Anything that can be pressed. It answers in the frame of the touch. */
export function Touchable({ children, style, pressedOpacity = 0.6, reach, ...props }: TouchableProps) {
  const { style: own, rest } = splitKitStyle(props, useTheme());
  return (
    <Pressable
      accessibilityRole="button"
      {...keys}
      {...rest}
      {...chosenState(rest)}
      hitSlop={reach}
      style={({ pressed }) => [own, style, pressed && { opacity: pressedOpacity }]}
    >
      {/* Browsers know no hit slop; there this reaches out in its place. */}
      {reach ? <View style={[StyleSheet.absoluteFill, { margin: -reach }]} /> : null}
      {children}
    </Pressable>
  );
}
