import { useLayoutEffect, useState, type RefObject } from 'react';
import { useWindowDimensions, type View } from 'react-native';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where a view of a screen stands in the window. */
export function useFrame(view: RefObject<View | null>) {
  const window = useWindowDimensions();
  const [frame, setFrame] = useState<Frame>();

  // Again when the window changes: a turned phone has its buttons elsewhere.
  useLayoutEffect(() => {
    view.current?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }));
  }, [view, window.width, window.height]);
  return frame;
}
