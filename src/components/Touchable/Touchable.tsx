import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { splitKitStyle, useTheme, type BoxStyleProps } from '@/theme';
import { selectedProps } from './selectedProps';
import { keyboardProps } from './keyboardProps';

export type TouchableStyleProps = BoxStyleProps & {
  style?: StyleProp<ViewStyle>;
  /** The opacity while it's pressed. */
  pressedOpacity?: number;
  /** How far outside its box it can still be pressed: small controls need a touch target of 44 points. */
  hitSlop?: number;
};

export type TouchableProps = Omit<PressableProps, 'style' | 'children' | 'hitSlop' | 'accessibilityLabel'> &
  TouchableStyleProps & {
    /** The label for screen readers. Only a control that shows a text can do without. */
    accessibilityLabel: string | undefined;
    children?: ReactNode;
    ref?: Ref<View>;
  };

/** Anything that can be pressed. The feedback shows in the same frame as the touch. */
export function Touchable({ children, style, pressedOpacity = 0.6, hitSlop, ...props }: TouchableProps) {
  const { style: kitStyle, rest } = splitKitStyle(props, useTheme());
  return (
    <Pressable
      accessibilityRole="button"
      {...keyboardProps}
      {...rest}
      {...selectedProps(rest)}
      hitSlop={hitSlop}
      style={({ pressed }) => [kitStyle, style, pressed && { opacity: pressedOpacity }]}
    >
      {/* Browsers have no hit slop: there, this view extends the touch area. */}
      {hitSlop ? <View style={[StyleSheet.absoluteFill, { margin: -hitSlop }]} /> : null}
      {children}
    </Pressable>
  );
}
