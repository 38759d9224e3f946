import type { TextInputProps } from 'react-native';

/** Returns props that report how far from its left edge a text field was pressed. */
export const onPressAt = (onPress: (x: number) => void): TextInputProps => ({
  onPressIn: ({ nativeEvent }) => onPress(nativeEvent.locationX),
});
