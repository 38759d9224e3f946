import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Touchable } from '@/components/Touchable/Touchable';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import type { ScrollArrowsProps } from './types';

const hasMouse = () => window.matchMedia('(hover: hover) and (pointer: fine)').matches;

/**
 * A mouse without a sideways wheel can't scroll a strip: these do, over its edges, while there's more on that side.
 * Keyboard and screen reader have their own ways, so they pass over them.
 */
export function ScrollArrows({ scroller }: ScrollArrowsProps) {
  const [more, setMore] = useState({ left: false, right: false });
  const isStill = useReducedMotion();

  useEffect(() => {
    const strip: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!strip || !hasMouse()) return;
    const look = () => {
      const { scrollLeft, clientWidth, scrollWidth } = strip;
      const [left, right] = [scrollLeft > 1, scrollLeft + clientWidth < scrollWidth - 1];
      setMore((known) => (known.left === left && known.right === right ? known : { left, right }));
    };
    const sizes = new ResizeObserver(look);
    sizes.observe(strip);
    if (strip.firstElementChild) sizes.observe(strip.firstElementChild);
    strip.addEventListener('scroll', look, { passive: true });
    return () => {
      sizes.disconnect();
      strip.removeEventListener('scroll', look);
    };
  }, [scroller]);

  const move = (direction: 1 | -1) => {
    const strip: HTMLElement = scroller.current?.getScrollableNode();
    strip.scrollBy({ left: direction * 0.8 * strip.clientWidth, behavior: isStill ? 'auto' : 'smooth' });
  };

  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.edges]}>
      {more.left && <Arrow icon="chevron-left" style={styles.left} onPress={() => move(-1)} />}
      {more.right && <Arrow icon="chevron-right" style={styles.right} onPress={() => move(1)} />}
    </View>
  );
}

const Arrow = ({ icon, style, onPress }: { icon: string; style: object; onPress: () => void }) => (
  <Touchable accessibilityLabel={undefined} tabIndex={-1} style={[styles.arrow, style]} onPress={onPress}>
    <AwesomeIcon icon={icon} size="md" />
  </Touchable>
);

const styles = StyleSheet.create({
  edges: { justifyContent: 'center', pointerEvents: 'box-none' },
  arrow: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'white',
    boxShadow: [{ offsetX: 0, offsetY: 1, blurRadius: 6, color: 'rgba(0, 0, 0, 0.3)' }],
  },
  left: { left: 8 },
  right: { right: 8 },
});
