import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { View } from 'react-native';
import { useScreen } from './ScreenContext';

interface IntersectProps {
  onIntersect: (isIntersecting: boolean) => void;
  children?: ReactNode;
}

/** Reports when its content scrolls into view or out of it. It must be a direct child of a screen's content. */
export function Intersect({ onIntersect, children }: IntersectProps) {
  const { isIntersecting, onIntersectionPointChanged } = useScreen();
  const report = useEffectEvent(onIntersect);
  useEffect(() => report(isIntersecting), [isIntersecting]);
  return <View onLayout={({ nativeEvent }) => onIntersectionPointChanged(nativeEvent.layout.y)}>{children}</View>;
}
