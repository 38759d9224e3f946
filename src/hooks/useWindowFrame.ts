import { useLayoutEffect, useState, type RefObject } from 'react';
import { useWindowDimensions, type View } from 'react-native';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The position and size of a view in the window. */
export function useWindowFrame(view: RefObject<View | null>) {
  const window = useWindowDimensions();
  const [frame, setFrame] = useState<Frame>();

  // Measures again when the window changes, as when the phone is rotated.
  useLayoutEffect(() => {
    view.current?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }));
  }, [view, window.width, window.height]);
  return frame;
}
