import { useLayoutEffect, useState, type RefObject } from 'react';
import { Platform, useWindowDimensions, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where a view of a screen stands in the window. */
export function useFrame(view: RefObject<View | null>) {
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // React Native 0.85 counts from the lower edge of Android's status bar, though a screen begins at its upper one. Only
  // within a `Modal` it counts right.
  const offset = Platform.OS === 'android' ? top : 0;
  const [frame, setFrame] = useState<Frame>();

  // Again when the window changes: a turned phone has its buttons elsewhere.
  useLayoutEffect(() => {
    view.current?.measureInWindow((x, y, width, height) => setFrame({ x, y: y + offset, width, height }));
  }, [view, window.width, window.height, offset]);
  return frame;
}
