import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { useAppearance } from './useAppearance';

export interface CartBarProps {
  quantity: number;
  subTotal?: number | null;
  distanceToBottom: number;
  onPress: () => void;
}

/** Floats over the bottom of a screen while there's something in the cart. */
export function CartBar({ quantity, subTotal, distanceToBottom, onPress }: CartBarProps) {
  const { progress, isDrawn } = useAppearance(quantity > 0);
  // What it said last stays readable while it leaves.
  const [last, setLast] = useState({ quantity, subTotal });
  if (quantity > 0 && (last.quantity !== quantity || last.subTotal !== subTotal)) setLast({ quantity, subTotal });
  if (!isDrawn) return null;

  const money = currency(last.subTotal);
  const items = `${last.quantity} ${translate(last.quantity === 1 ? 'screen.home.item' : 'screen.home.items')}`;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View style={[styles.place, { bottom: distanceToBottom, opacity: progress, transform: [{ translateY }] }]}>
      <Touchable
        accessibilityLabel={`${translate('screen.cart.title')}: ${money}, ${items}`}
        testID="floatCart"
        {...readingColumn}
        minHeight={50}
        px="t4"
        borderRadius={8}
        bg="client.secondary.backgroundColor"
        flexDirection="row"
        alignItems="center"
        gap="t2"
        style={styles.shadow}
        pressedOpacity={0.85}
        onPress={onPress}
      >
        <AwesomeIcon icon="shopping-cart" color="client.secondary.color" />
        <Container flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="t2">
          <Text raw flexGrow={1} fontSize="lg" fontWeight="600" color="client.secondary.color">
            {money}
          </Text>
          <Text raw fontWeight="500" color="client.secondary.color">
            {items}
          </Text>
        </Container>
        <AwesomeIcon icon="chevron-right" size="sm" color="client.secondary.color" />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, alignItems: 'center', pointerEvents: 'box-none' },
  shadow: { boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 8, color: 'rgba(0, 0, 0, 0.25)' }] },
});
