/** For a text field: tells how far from its left edge it was pressed. */
export const onPressAt = (onPress: (x: number) => void): object => ({
  onClick: ({ nativeEvent }: { nativeEvent: MouseEvent }) => onPress(nativeEvent.offsetX),
});
