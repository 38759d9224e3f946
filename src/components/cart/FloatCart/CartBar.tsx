/*
 * Turns a quantity and a subtotal into the texts of a floating button and decides from the
 * quantity whether it shows. The props pass through a remembered copy, from which the texts are
 * built, while visibility and position come straight from the props. That split lets the bar leave
 * with sensible figures after the cart has been emptied.
 */
import { useState } from 'react';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { FloatingBar } from '../FloatingBar/FloatingBar';

export interface CartBarProps {
  quantity: number;
  subTotal?: number | null;
  distanceToBottom: number;
  onPress: () => void;
}

/** Floats at the bottom of a screen while the cart isn't empty. */
export function CartBar({ quantity, subTotal, distanceToBottom, onPress }: CartBarProps) {
  // Keeps the last values while the bar disappears.
  const [last, setLast] = useState({ quantity, subTotal });
  // Setting state while rendering needs this comparison, or it would render forever. At quantity 0
  // nothing is stored: going from 2 items to 0, the bar still reads 2 items until it's gone.
  if (quantity > 0 && (last.quantity !== quantity || last.subTotal !== subTotal)) setLast({ quantity, subTotal });

  const money = currency(last.subTotal);
  const items = `${last.quantity} ${translate(last.quantity === 1 ? 'screen.home.item' : 'screen.home.items')}`;
  return (
    <FloatingBar
      accessibilityLabel={`${translate('screen.cart.title')}: ${money}, ${items}`}
      testID="floatCart"
      show={quantity > 0}
      distanceToBottom={distanceToBottom}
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
    </FloatingBar>
  );
}
