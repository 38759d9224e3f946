import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { View } from 'react-native';
import { useScreen } from './ScreenContext';

interface IntersectProps {
  onIntersect: (isIntersecting: boolean) => void;
  children?: ReactNode;
}

/**
 * Reports whether the shopper has scrolled down to its content, even if they're past it by now. It must be a direct
 * child of a screen's content.
 */
export function Intersect({ onIntersect, children }: IntersectProps) {
  const { isIntersecting, onIntersectionPointChanged } = useScreen();
  const report = useEffectEvent(onIntersect);
  useEffect(() => report(isIntersecting), [isIntersecting]);
  return <View onLayout={({ nativeEvent }) => onIntersectionPointChanged(nativeEvent.layout.y)}>{children}</View>;
}
