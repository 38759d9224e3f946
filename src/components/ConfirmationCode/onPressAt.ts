import type { TextInputProps } from 'react-native';

/** Props for a text field that report how far from its left edge it was pressed. */
export const onPressAt = (onPress: (x: number) => void): TextInputProps => ({
  onPressIn: ({ nativeEvent }) => onPress(nativeEvent.locationX),
});
