/*
 * Decides what to show when the list has no stores, using the request state and address from the
 * delivery mode context. A running request gives a spinner and a failed one a retry button. After
 * that, a guest without an address is asked to register one, and the remaining cases get a message
 * that no stores were found. Both of these offer the same address action.
 */
import { useWindowDimensions } from 'react-native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { Images } from '@/resources/images';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useDeliveryMode } from './DeliveryModeProvider';
import { LocationAnimation } from './LocationAnimation';
import { useAccent } from './useAccent';

/** Shown in place of an empty list of stores: why it's empty, and what the shopper can do. */
export function NoStores() {
  const { isLoading, onRetry, address, onChangeAddress } = useDeliveryMode();
  const { isLoggedIn } = useConsumer();
  const { variant } = useAccent();
  // On a short screen, the animation would push the button out of view.
  const isTallScreen = useWindowDimensions().height >= 700;

  // The order matters: the provider's list is also empty while loading and after a failure, so
  // both have to be ruled out before an explanation is given.
  if (isLoading) return <Spinner />;
  if (onRetry) return <TryAgain onPress={onRetry} />;
  // A logged-in shopper without an address skips this branch, because `onChangeAddress` opens the
  // saved addresses for them and the form for a guest.
  if (!address && !isLoggedIn)
    return (
      <Container flexGrow={1} alignItems="center" justifyContent="center" gap="t3" py="t4">
        {isTallScreen && <LocationAnimation />}
        <Text role="heading" fontSize="xl" fontWeight="600" textAlign="center">
          component.stores_list.no_address.title
        </Text>
        <Text color="gray.600" textAlign="center">
          component.stores_list.no_address.subtitle
        </Text>
        <Button variant={variant} mt="t2" onPress={onChangeAddress}>
          component.stores_list.no_address.register_address_btn
        </Button>
      </Container>
    );
  return (
    <NegativeScreen
      py="t2"
      internalIconProps={{ source: Images.NoStoresDelivery, size: 120, isImage: true }}
      title="component.stores_list.empty_state.title"
      titleStyle={{ fontSize: 'xl' }}
      subtitle="component.stores_list.empty_state.subtitle"
      subtitleStyle={{ fontSize: 'sm', color: 'gray.600' }}
      afterComponent={
        <Button variant={variant} onPress={onChangeAddress}>
          component.stores_list.empty_state.change_address_btn
        </Button>
      }
    />
  );
}
