/*
 * Draws two buttons for a horizontal list and keeps them in step with its position. An effect
 * measures the list's DOM node whenever it scrolls or changes size, and stores on which sides
 * there is more to see. A press scrolls the list, whose scroll events then update the buttons in
 * turn. Without a mouse nothing is measured, so nothing is drawn.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Touchable } from '@/components/Touchable/Touchable';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import type { ScrollArrowsProps } from './types';

const hasMouse = () => window.matchMedia('(hover: hover) and (pointer: fine)').matches;

/**
 * Arrow buttons for a mouse that can't scroll sideways, below the list, where they cover nothing. Keyboards and screen
 * readers skip them, because they can scroll by themselves.
 */
export function ScrollArrows({ scroller }: ScrollArrowsProps) {
  const [canScroll, setCanScroll] = useState({ left: false, right: false });
  const reduceMotion = useReducedMotion();

  // The ref must be filled by the time this runs, because the node is read once for each ref
  // object.
  useEffect(() => {
    const list: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!list || !hasMouse()) return;
    const update = () => {
      const { scrollLeft, clientWidth, scrollWidth } = list;
      // One pixel of tolerance absorbs fractional scroll positions. With 1000 pixels of content in
      // a list 400 wide, the right arrow works while `scrollLeft` is below 599.
      const [left, right] = [scrollLeft > 1, scrollLeft + clientWidth < scrollWidth - 1];
      // Returning the same object lets React skip the render, as most scroll events change neither
      // side.
      setCanScroll((current) => (current.left === left && current.right === right ? current : { left, right }));
    };
    const resizeObserver = new ResizeObserver(update);
    // Observing also triggers a first call, so no separate initial measurement is needed.
    resizeObserver.observe(list);
    // The list's own box keeps its size when items are added, so the content has to be observed
    // too.
    if (list.firstElementChild) resizeObserver.observe(list.firstElementChild);
    list.addEventListener('scroll', update, { passive: true });
    return () => {
      resizeObserver.disconnect();
      list.removeEventListener('scroll', update);
    };
  }, [scroller]);

  const move = (direction: 1 | -1) => {
    const list: HTMLElement = scroller.current?.getScrollableNode();
    // A list 400 wide moves by 320, which keeps a fifth of the previous view visible. The browser
    // stops at either end.
    list.scrollBy({ left: direction * 0.8 * list.clientWidth, behavior: reduceMotion ? 'auto' : 'smooth' });
  };

  // The effect goes on watching while nothing is drawn, so the arrows appear once the content
  // outgrows the list.
  if (!canScroll.left && !canScroll.right) return null;
  return (
    <View aria-hidden style={styles.row}>
      <Arrow icon="chevron-left" disabled={!canScroll.left} onPress={() => move(-1)} />
      <Arrow icon="chevron-right" disabled={!canScroll.right} onPress={() => move(1)} />
    </View>
  );
}

/**
 * `aria-hidden` on the row doesn't prevent keyboard focus, so each button leaves the tab order
 * itself.
 */
const Arrow = ({ icon, disabled, onPress }: { icon: string; disabled: boolean; onPress: () => void }) => (
  <Touchable
    accessibilityLabel={undefined}
    tabIndex={-1}
    disabled={disabled}
    opacity={disabled ? 0.4 : 1}
    style={styles.arrow}
    onPress={onPress}
  >
    <AwesomeIcon icon={icon} size="xs" />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, paddingHorizontal: 16, paddingVertical: 4 },
  arrow: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: 'white',
    boxShadow: [{ offsetX: 0, offsetY: 1, blurRadius: 3, color: 'rgba(0, 0, 0, 0.3)' }],
  },
});
