import { useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';

/** The width of what gets the second value as its `onLayout`. Until it's measured, that of the window. */
export function useWidth() {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // A screen below another one has no size; it keeps its look for the way back.
    if (nativeEvent.layout.width) setWidth(nativeEvent.layout.width);
  };
  return [width, onLayout] as const;
}
