/*
 * Renders two list items, one for delivery at home and one for pickup in a store. Pressing either
 * records that type through the consumer context and then opens the matching next step: the
 * address form for delivery, the store selection for pickup. The screen keeps no state of its own.
 */
import { CartDeliveryType } from '@/api/enums.generated';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { ListItem } from '@/components/ListItem/ListItem';
import { RoundedIcon } from '@/components/RoundedIcon/RoundedIcon';
import { Screen } from '@/components/Screen/Screen';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

/** Asks a guest without a store to choose between delivery and pickup. */
export function DeliveryType() {
  const { handleChangeFavoriteDeliveryType } = useConsumer();
  const { navigate, back } = useNavigator();
  useGoBack(back, { backButtonColor: 'black' });

  // Typing `next` as these two route names lets the compiler reject another destination. The
  // change of type is requested first and isn't awaited, so the next screen opens without waiting
  // for asynchronous work behind it.
  const choose = (type: CartDeliveryType, next: 'address_form' | 'select_store') => {
    handleChangeFavoriteDeliveryType(type);
    navigate(next);
  };

  return (
    <Screen title="screen.delivery_type.title" backgroundColor="white" bgStatusBar="white">
      <ListItem
        mb="t5"
        testID="deliveryTypeAtHome"
        accessibilityLabel={translate('accessibility.screen.delivery_type.at_home')}
        title="screen.delivery_type.at_home_title"
        subtitle="screen.delivery_type.at_home_subtitle"
        PrefixComponent={<RoundedIcon name="house" />}
        onPress={() => choose(CartDeliveryType.DELIVERY, 'address_form')}
      />
      <ListItem
        testID="deliveryTypeInStore"
        accessibilityLabel={translate('accessibility.screen.delivery_type.at_store')}
        title="screen.delivery_type.in_store_title"
        subtitle="screen.delivery_type.in_store_subtitle"
        PrefixComponent={<RoundedIcon type="Svg" name="store" />}
        onPress={() => choose(CartDeliveryType.PICK_UP, 'select_store')}
      />
    </Screen>
  );
}
