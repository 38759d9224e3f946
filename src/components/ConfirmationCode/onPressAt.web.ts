/** Returns props that report how far from its left edge a text field was pressed. */
export const onPressAt = (onPress: (x: number) => void): object => ({
  onClick: ({ nativeEvent }: { nativeEvent: MouseEvent }) => onPress(nativeEvent.offsetX),
});
