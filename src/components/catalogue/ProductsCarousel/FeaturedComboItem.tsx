/*
 * Shows a combo as a picture that opens the combo's action, with a darkened layer in front for the
 * price and the button that adds it to the cart. The layout gives the card its height, and the
 * width follows from that. Scrolling decides whether the layer is visible, by the card's position
 * in the window.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { ImageOrNotFound } from '@/components/ImageOrNotFound/ImageOrNotFound';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { ActionRecord } from '@/hooks/actionTarget';
import { useActionLink } from '@/hooks/useActionLink';
import { useOnEvent } from '@/hooks/useOnEvent';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { useAddCombo } from '../useAddCombo';

export interface FeaturedCombo {
  image: string;
  name?: string | null;
  aggregatePrice?: number | null;
  action?: ActionRecord | null;
}

/**
 * Width over height: a card 240 high would be about 320 wide.
 */
const ASPECT_RATIO = 470 / 353;
/** On a narrow phone the card leaves room for the screen's margin and a glimpse of the next card. */
const MARGINS = 48;

/**
 * A combo's picture, as high as the cards beside it. While it's near the middle of the screen, it also shows the price
 * and a button.
 */
export function FeaturedComboItem({ combo, comboId }: { combo: FeaturedCombo; comboId: string }) {
  const openAction = useActionLink();
  const window = useWindowDimensions();
  const { onAddToCart, addingToCart } = useAddCombo(
    comboId,
    'component.products_carousel.featured_combo_item.added_to_cart',
  );
  // Needed to measure the card's position in the window, which its layout event doesn't give.
  const card = useRef<View>(null);
  // A first guess until the card has been laid out. The width is computed from it, so the card may
  // change its width once after mounting.
  const [height, setHeight] = useState(240);
  // Starts as true, so that price and button are there before the first scroll event.
  const [hasOverlay, setHasOverlay] = useState(true);
  const comboName = { combo_name: combo.name };

  // Compares the card's top edge, not its centre. In a window 800 high, the layer shows while the
  // top is between 120 and 520.
  useOnEvent('onScroll', () =>
    card.current?.measureInWindow((_, top) => setHasOverlay(top > window.height * 0.15 && top < window.height * 0.65)),
  );

  // In a window 360 wide, a height of 240 gives 312, because the margins limit it; at 390 the
  // ratio decides, with about 320. A reported height of 0 is ignored, as it would shrink the
  // card's width to nothing.
  return (
    <View
      ref={card}
      style={[styles.card, { width: Math.min(height * ASPECT_RATIO, window.width - MARGINS) }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}
    >
      <Touchable
        testID={`featuredComboItemDetailsCard_${comboId}`}
        accessibilityLabel={translate(
          'accessibility.component.products_carousel.featured_combo_item.combo_details',
          comboName,
        )}
        style={StyleSheet.absoluteFill}
        justifyContent="center"
        bg="gray.300"
        pressedOpacity={0.8}
        onPress={() => openAction(combo.action)}
      >
        <ImageOrNotFound url={combo.image} size="100%" priority="high" notFoundSize={100} />
      </Touchable>
      {hasOverlay && (
        <Container style={styles.overlay} gap="t2" p="t4">
          <Container px="t4" py="t1" border="1px solid white" borderRadius={99} style={styles.price}>
            <Text raw fontSize="xl" fontWeight="700" color="white">
              {currency(combo.aggregatePrice)}
            </Text>
          </Container>
          <Button
            size="sm"
            testID={`featuredComboItemAddToCartButton_${comboId}`}
            accessibilityLabel={translate(
              'accessibility.component.products_carousel.featured_combo_item.add_to_cart',
              comboName,
            )}
            loading={addingToCart}
            onPress={onAddToCart}
          >
            component.products_carousel.featured_combo_item.add_to_cart
          </Button>
        </Container>
      )}
    </View>
  );
}

/**
 * The layer covers the picture, so `box-none` is what lets presses beside the button open the
 * combo. The price ignores presses for the same reason.
 */
const styles = StyleSheet.create({
  card: { minHeight: 200, borderRadius: 8, overflow: 'hidden' },
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'box-none',
  },
  price: { pointerEvents: 'none' },
});
