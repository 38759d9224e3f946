import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { MainAreaProps } from './MainArea';

const isShown = (element: Element | null): element is HTMLElement =>
  element !== null && element !== document.body && getComputedStyle(element).visibility === 'visible';

/**
 * Takes the focus when its screen shows, so that the next Tab press lands in it. When the shopper comes back to the
 * screen, the focus returns to where it was.
 */
export function MainArea({ heading, children }: MainAreaProps) {
  const area = useRef<View>(null);
  const lastFocused = useRef<Element>(null);
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    if (!isFocused) return;
    // Runs before a field of the next screen takes the focus. A field isn't remembered: focusing it again would open a
    // phone's keyboard.
    return () => {
      lastFocused.current = document.activeElement?.closest(':not(input, textarea)') ?? null;
    };
  }, [isFocused]);

  useEffect(() => {
    // A field of the screen may have the focus already, or a dialog that is about to return it.
    if (!isFocused || isShown(document.activeElement)) return;
    if (isShown(lastFocused.current)) lastFocused.current.focus({ preventScroll: true });
    if (!isShown(document.activeElement)) area.current?.focus();
  }, [isFocused]);

  return (
    <View ref={area} role="main" tabIndex={-1} style={styles.area}>
      {heading ? <View role="heading" aria-level={1} aria-label={heading} style={styles.visuallyHidden} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, outlineStyle: 'none' } as unknown as ViewStyle,
  visuallyHidden: { position: 'absolute', width: 1, height: 1 },
});
