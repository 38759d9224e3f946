/*
 * Shows the checkout step in which the shopper picks a time slot and names the receiver. The
 * provider fetches the schedules and holds both choices, and the components inside it read them
 * through hooks. The button in the totals saves the choice and moves on to payment. While the
 * totals are scrolled out of view, a footer bar shows the total instead.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { Card } from '@/components/Card/Card';
import { ContinueBar } from '@/components/cart/ContinueBar/ContinueBar';
import { EScreens } from '@/components/cart/EScreens';
import { FieldButton } from '@/components/cart/FieldButton/FieldButton';
import { Container } from '@/components/Container/Container';
import { Intersect } from '@/components/Screen/Intersect';
import { FlowObservations } from '@/components/stores/FlowObservations/FlowObservations';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { CheckoutScreen, StepTitle } from '../CheckoutScreen';
import { useCheckout } from '../totals/CheckoutProvider';
import { CheckoutTotalizer } from '../totals/CheckoutTotalizer';
import { FreightTypeSelector } from './FreightTypeSelector';
import { ReceiverNameSheet } from './ReceiverNameSheet';
import { ScheduleDateProvider, useScheduleDate } from './ScheduleDateProvider';
import { ScheduleList, ShimmerScheduleList } from './ScheduleList';

/**
 * The provider has to be a separate outer component, because the screen itself calls
 * `useScheduleDate` and `useCheckout`, whose contexts are supplied there.
 */
export const ScheduleDate = () => (
  <ScheduleDateProvider>
    <ScheduleDateScreen />
  </ScheduleDateProvider>
);

function ScheduleDateScreen() {
  // `loading` also covers a refetch and the removal of products, during which the chosen slot may
  // disappear, so the button is disabled then. The save handler checks the slot but not the name:
  // the button's `disabled` is what makes the name mandatory.
  const { isDelivery, scheduleTimeSelected, receiverName, loading, isSaving, onSaveCartDeliverySchedule } =
    useScheduleDate();
  const { total } = useCheckout();
  // Pressing the footer bar saves nothing. It only scrolls down to the totals, where the real
  // button is.
  const scrollView = useRef<ScrollView>(null);
  // Starts as true, which keeps the footer bar hidden until the marker has reported its position.
  const [areTotalsInView, setAreTotalsInView] = useState(true);
  // Changes when the placeholder gives way to the schedules, for example, and serves only as the
  // marker's key.
  const [heightAbove, setHeightAbove] = useState(0);

  return (
    <CheckoutScreen
      scrollViewRef={scrollView}
      Footer={<ContinueBar show={!areTotalsInView} total={total} onPress={() => scrollView.current?.scrollToEnd()} />}
    >
      <Container gap="t4" onLayout={({ nativeEvent }) => setHeightAbove(nativeEvent.layout.height)}>
        <StepTitle>
          {isDelivery ? 'screen.checkout.schedule_date.title_delivery' : 'screen.checkout.schedule_date.title_pickup'}
        </StepTitle>
        <Schedules />
        <ReceiverName />
      </Container>
      {/* Browsers only call `onLayout` for a new size: the key remounts a marker that moved, to measure it again. */}
      <Intersect key={heightAbove} onIntersect={setAreTotalsInView} />
      <CheckoutTotalizer
        disabled={loading || !scheduleTimeSelected || !receiverName}
        isLoading={isSaving}
        advanceAction={onSaveCartDeliverySchedule}
      />
    </CheckoutScreen>
  );
}

function Schedules() {
  const { isDelivery, loading, hasFailed, refetchSchedules, option } = useScheduleDate();
  // Checked before the failure, so that pressing "try again" swaps the error for the placeholder.
  // It also stays true while there is no cart total to fetch schedules for.
  if (loading) return <ShimmerScheduleList />;
  if (hasFailed) {
    return (
      <Card p="t4">
        <TryAgain compact onPress={refetchSchedules} />
      </Card>
    );
  }
  // Without any shipping method `option` is undefined, and the empty list leads to the message
  // that there are no schedules.
  return (
    <>
      <FlowObservations screenObservation={isDelivery ? EScreens.STEP_TIME_DELIVERY : EScreens.STEP_TIME_PICK_UP} />
      <FreightTypeSelector />
      <ScheduleList scheduleDates={option?.scheduleDates ?? []} />
    </>
  );
}

function ReceiverName() {
  // The name starts as the cart's receiver or else the consumer's name. Saving the sheet only
  // changes the provider's state: it reaches the cart together with the time slot.
  const { receiverName, setReceiverName } = useScheduleDate();
  const { back } = useNavigator();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Going back first closes an open sheet, and leaves the step only when none is open.
  useGoBack(isOpen ? close : back);

  return (
    <Card p="t4" gap="t3">
      <Text role="heading" fontSize="md" fontWeight="600">
        screen.checkout.schedule_date.receiver_name_title
      </Text>
      <FieldButton
        label="screen.checkout.schedule_date.receiver_name_subtitle"
        value={receiverName}
        placeholder="screen.checkout.schedule_date.receiver_name_required"
        placeholderColor="danger.color"
        onPress={() => setIsOpen(true)}
      />
      <ReceiverNameSheet isOpen={isOpen} name={receiverName} onClose={close} onSave={setReceiverName} />
    </Card>
  );
}
