/*
 * Slides a bar with a reorder button in and out at the bottom edge of the screen. The bar stays
 * mounted while hidden, so it is also taken out of the accessibility tree and the tab order then.
 */
import { Animated, Easing, StyleSheet } from 'react-native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { useTiming } from '@/hooks/useTiming';
import { innerColumn } from '@/theme';

export const BAR_HEIGHT = 73;
const easing = Easing.bezier(0.8, 0.17, 0.15, 0.69);

/** Offers to reorder until the buttons below the items scroll into view. */
export function ReorderBar({ isShown, onPress }: { isShown: boolean; onPress: () => void }) {
  const { bottom } = useUncoveredInsets();
  // The bar's padding grows with the bottom inset, so the way out has to grow too: an inset of 34
  // moves it down by 134, where the slot clips it.
  const translateY = useTiming(isShown ? 0 : 100 + bottom, { duration: 300, easing });

  return (
    <Container aria-hidden={!isShown} style={[styles.slot, { bottom: -bottom }]}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <Container bg="white" p="t4" pb={16 + bottom} borderTopWidth={1} borderColor="gray.200" alignItems="center">
          <Button {...innerColumn} testID="rebuy_footer_buton" tabIndex={isShown ? 0 : -1} onPress={onPress}>
            screen.order_history.reorder.rebuy_products
          </Button>
        </Container>
      </Animated.View>
    </Container>
  );
}

/**
 * With box-none, the slot itself lets touches through to the content behind it, while the button
 * inside still gets them.
 */
const styles = StyleSheet.create({
  slot: { position: 'absolute', left: 0, right: 0, overflow: 'hidden', pointerEvents: 'box-none' },
});
