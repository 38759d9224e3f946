import type { TextInputProps } from 'react-native';

/** For a text field: tells how far from its left edge it was pressed. */
export const onPressAt = (onPress: (x: number) => void): TextInputProps => ({
  onPressIn: ({ nativeEvent }) => onPress(nativeEvent.locationX),
});
