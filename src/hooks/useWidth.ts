import { useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';

/** The width of the view that gets the returned `onLayout`. Until it's measured, that of the window. */
export function useWidth() {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // A hidden screen reports a width of 0. It keeps its last width for when it shows again.
    if (nativeEvent.layout.width) setWidth(nativeEvent.layout.width);
  };
  return [width, onLayout] as const;
}
