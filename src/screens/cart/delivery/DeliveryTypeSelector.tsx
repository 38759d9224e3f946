/*
 * Sums up the current delivery or pickup in one box, which leads to the screen for changing it.
 * The screen's context decides which of the two applies, the consumer context supplies address and
 * store, and the freight prices are added for delivery.
 */
import { ButtonBox } from '@/components/ButtonBox/ButtonBox';
import { Card } from '@/components/Card/Card';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { streetLine } from '@/components/addresses/addressText';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { getAddressIcon } from '@/utils/getAddressIcon';
import { useCartScreen } from '../CartScreenProvider';
import { FreightInfo } from './FreightInfo';

/** Shows the chosen delivery or pickup, and opens the screen that changes it. */
export function DeliveryTypeSelector() {
  // Read from the screen's context, not from the consumer's selected type, so the card already
  // follows a type that is still to be saved.
  const { isDelivery } = useCartScreen();
  const { addressData, favoriteStore } = useConsumer();
  const { navigate } = useNavigator();
  const storeName = favoriteStore?.name ?? '';
  const address = streetLine(addressData ?? {});
  // Delivery without a street line shows the prompt to select an address as the title. Pickup has
  // no textAfter, as the store's name is already the title.
  const content = isDelivery
    ? {
        leftIcon: getAddressIcon(addressData?.type) ?? 'location-dot',
        textBefore: translate('screen.cart.delivery_at'),
        title: address || translate('screen.cart.select_address'),
        textAfter: storeName,
      }
    : { leftIcon: 'store', textBefore: translate('screen.cart.pickup_at'), title: storeName };

  return (
    <Card p="t4" gap="t3">
      <Text role="heading" fontSize="md" fontWeight="600">
        screen.cart.delivery_mode
      </Text>
      <Separator />
      <ButtonBox showBorder showArrow titleSize="lg" {...content} onPress={() => navigate('delivery_mode', {})} />
      {isDelivery && <FreightInfo />}
    </Card>
  );
}
