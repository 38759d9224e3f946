/*
 * Renders the controls above the store list and reports changes to the delivery mode context,
 * which then determines the stores. The type toggle appears only if the company offers both
 * delivery and pickup. Below it, delivery shows the address in use and pickup shows whether the
 * shopper's position is known. A route parameter adds a warning that the earlier choice has to
 * change.
 */
import { CartDeliveryType } from '@/api/enums.generated';
import { streetLine } from '@/components/addresses/addressText';
import { ButtonBox } from '@/components/ButtonBox/ButtonBox';
import { Container } from '@/components/Container/Container';
import { ToggleGroup } from '@/components/ToggleGroup/ToggleGroup';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { openSettings } from '@/platform/settings';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useLocation } from '@/state/location/LocationProvider';
import { translate } from '@/translations';
import { getAddressIcon } from '@/utils/getAddressIcon';
import { useDeliveryMode } from './DeliveryModeProvider';
import { formatAddress } from './modeRules';
import { useAccent } from './useAccent';

const { DELIVERY, PICK_UP } = CartDeliveryType;

/** The delivery type and the address, which decide the stores in the list. */
export function ModeChoices() {
  const { showWarning } = useNavigator<'delivery_mode'>().params;
  const { company } = useApp();
  const { favoriteStore, favoriteDeliveryType } = useConsumer();
  const { deliveryType, onChangeDeliveryType, address, temporaryAddress, onChangeAddress } = useDeliveryMode();
  const { composition } = useAccent();
  // Delivery without an address shows no address box; `NoStores` then offers the button that leads
  // to one.
  const isDelivery = deliveryType === DELIVERY;
  // The warning is about the favourite store at the current address. It disappears once the
  // shopper switches to pickup or picks another address, and it isn't shown if the favourite type
  // was pickup, since the address played no part then.
  const isOutOfRange = showWarning && isDelivery && favoriteDeliveryType === DELIVERY && !temporaryAddress;

  return (
    <Container gap="t3" pt="t4">
      {showWarning && (
        <ButtonBox
          color="warning"
          leftIcon="warning"
          leftIconColor="warning.color"
          title="screen.delivery_mode.change_required"
        />
      )}
      {company?.hasStoresWithDelivery && company.hasStoresWithPickUp && (
        <ToggleGroup.Root value={deliveryType} onValueChange={onChangeDeliveryType} colorComposition={composition}>
          <ToggleGroup.Item value={DELIVERY}>screen.cart.delivery</ToggleGroup.Item>
          <ToggleGroup.Item value={PICK_UP}>screen.cart.pickup</ToggleGroup.Item>
        </ToggleGroup.Root>
      )}
      {!isDelivery && <PositionBox />}
      {isDelivery && address && (
        <ButtonBox
          leftIcon={getAddressIcon(address.type)}
          textBefore="screen.delivery_mode.selected_address"
          title={streetLine(address)}
          titleSize="md"
          textAfter={address.complement || undefined}
          onPress={onChangeAddress}
        />
      )}
      {isOutOfRange && favoriteStore && (
        <ButtonBox
          leftIcon="store"
          title={favoriteStore.name ?? undefined}
          titleSize="md"
          textAfter={formatAddress(favoriteStore.address) || undefined}
          warningText="screen.delivery_mode.store_out_of_reach"
        />
      )}
    </Container>
  );
}

/**
 * With a known position this is a plain notice that can't be pressed. Without one it becomes a
 * warning whose press leads to the settings, or to a hint.
 */
function PositionBox() {
  const { position } = useLocation();
  const { showSnackbar } = useSnackBar();
  if (position)
    return (
      <ButtonBox showBorder={false} leftIcon="location-crosshairs" title="screen.delivery_mode.current_location" />
    );

  // Used where the platform provides no `openSettings`: the press then shows a text instead of
  // doing nothing.
  const showBrowserHint = () => showSnackbar(translate('screen.delivery_mode.no_location.in_browser'), 'info');
  return (
    <ButtonBox
      color="warning"
      leftIcon="location-crosshairs"
      title="screen.delivery_mode.no_location.title"
      textAfter="screen.delivery_mode.no_location.subtitle"
      onPress={openSettings ?? showBrowserHint}
    />
  );
}
