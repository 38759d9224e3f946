/** Props for a text field that report how far from its left edge it was pressed. */
export const onPressAt = (onPress: (x: number) => void): object => ({
  onClick: ({ nativeEvent }: { nativeEvent: MouseEvent }) => onPress(nativeEvent.offsetX),
});
