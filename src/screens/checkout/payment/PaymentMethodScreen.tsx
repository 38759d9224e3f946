/*
 * Shows the payment methods to choose from. The provider wraps the whole screen, so the content
 * and the sheets in the footer work on the same state. `Methods` picks the layout from it: a
 * placeholder or a retry until a response is there, then a message if there is nothing to choose,
 * a single list if only one kind exists, or a selector with both.
 */
import { Card } from '@/components/Card/Card';
import { EScreens } from '@/components/cart/EScreens';
import { Container } from '@/components/Container/Container';
import { Selector } from '@/components/Selector/Selector';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { ShimmerList } from '@/components/ShimmerList/ShimmerList';
import { FlowObservations } from '@/components/stores/FlowObservations/FlowObservations';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { CheckoutScreen, StepTitle } from '../CheckoutScreen';
import { OfflinePaymentList, OnlinePaymentList, SavedCardList } from './lists';
import { PaymentMethodProvider, usePaymentMethod } from './PaymentMethodProvider';
import { PaymentSheets } from './PaymentSheets';

export const PaymentMethod = () => (
  <PaymentMethodProvider>
    <PaymentMethodScreen />
  </PaymentMethodProvider>
);

const PaymentMethodScreen = () => (
  <CheckoutScreen Footer={<PaymentSheets />}>
    <Container flexGrow={1} gap="t4">
      <Methods />
    </Container>
  </CheckoutScreen>
);

function Methods() {
  const { methods, hasFailed, loadMethods } = usePaymentMethod();
  const { favoriteDeliveryType } = useConsumer();
  // `hasFailed` counts only while there are no methods at all. Retrying clears it, which brings
  // the placeholder back.
  if (!methods) return hasFailed ? <TryAgain onPress={loadMethods} /> : <ShimmerPaymentMethod />;

  // Saved cards depend on the online methods: if that list is empty, they aren't shown even when
  // the response has some.
  const online = methods.online.length > 0 && (
    <>
      <SavedCardList cards={methods.savedCards} />
      <OnlinePaymentList methods={methods.online} />
    </>
  );
  const offline = methods.offline.length > 0 && <OfflinePaymentList methods={methods.offline} />;
  if (!online && !offline) {
    return (
      <Card p="t6">
        <StepTitle>screen.checkout.payment_method.title_empty</StepTitle>
      </Card>
    );
  }
  // At most one of the two is set here, so `online || offline` gives the list that exists.
  if (!online || !offline) {
    return (
      <>
        <StepTitle>
          {online
            ? 'screen.checkout.payment_method.title_online_payment'
            : 'screen.checkout.payment_method.title_offline_payment'}
        </StepTitle>
        {online || offline}
      </>
    );
  }

  // Any other delivery type, also a missing one, is treated as pickup, both for the observation
  // and for the title of the offline tab.
  const isDelivery = favoriteDeliveryType === 'DELIVERY';
  return (
    <>
      <StepTitle>screen.checkout.payment_method.title_payment</StepTitle>
      <FlowObservations screenObservation={isDelivery ? EScreens.PAYMENT_DELIVERY : EScreens.PAYMENT_PICK_UP} />
      <Selector
        card
        onChange={() => {}}
        options={[
          { title: 'screen.checkout.payment_method.online', element: online },
          {
            title: isDelivery ? 'screen.checkout.payment_method.delivery' : 'screen.checkout.payment_method.pickup',
            element: offline,
          },
        ]}
      />
    </>
  );
}

const ShimmerPaymentMethod = () => (
  <>
    <Shimmer height={22} style={{ alignSelf: 'center' }} />
    <Card p="t2">
      <Shimmer height={44} style={{ width: '100%', borderRadius: 22 }} />
    </Card>
    <Card p="t4">
      <ShimmerList />
    </Card>
  </>
);
