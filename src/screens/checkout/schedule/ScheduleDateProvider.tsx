import type { ErrorLike } from '@apollo/client';
import { useRef, useState, type PropsWithChildren } from 'react';
import {
  useDeliveryScheduleQuery,
  usePickupScheduleQuery,
  useRemoveCartInvalidItemsMutation,
  useSaveCartDeliveryScheduleMutation,
  useSaveCartPickupScheduleMutation,
} from '@/api';
import { failureText } from '@/client/errors';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { Emitter } from '@/utils/emitter';
import { requiredContext } from '@/utils/requiredContext';
import { CheckoutProvider } from '../totals/CheckoutProvider';
import { useCheckoutRoad } from '../useCheckoutRoad';
import { useCustomState } from '../useCustomState';
import { deliverySchedules, pickUpSchedule, type ScheduleTimeRange } from './schedules';

export const [ScheduleDateContext, useScheduleDate] =
  requiredContext<ReturnType<typeof useScheduleStep>>('ScheduleDateProvider');

export function ScheduleDateProvider({ children }: PropsWithChildren) {
  const { cartData } = useCart();
  const step = useScheduleStep();
  const charges = { shippingCost: step.option?.deliveryPrice, schedulingFee: step.scheduleTimeSelected?.price ?? 0 };
  return (
    <ScheduleDateContext value={step}>
      <CheckoutProvider cart={cartData} charges={charges}>
        {children}
      </CheckoutProvider>
    </ScheduleDateContext>
  );
}

// No request shares an answer with one that left before the cart changed, and none lands after a newer one.
const context = { queryDeduplication: false, serialKey: 'schedules' };

/** Prices and minimums belong to the cart of the moment, and times fill up: no answer is kept. */
function useSchedules(isDelivery: boolean, variables: { storeId: string; addressId: string }) {
  const { cartData } = useCart();
  const { tellFailure } = useSnackBar();

  const total = cartData?.cartTotalValue;
  // A cart that is missing counts as empty at the opening only: later it has gone with its session.
  const [cameEmpty] = useState(!total);
  const isEmpty = cameEmpty || Boolean(cartData && !total);
  const isAsked = Boolean(total) && !isEmpty;

  const options = {
    context,
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    onError: tellFailure,
  } as const;
  const delivery = useDeliveryScheduleQuery({ ...options, variables, skip: !isAsked || !isDelivery });
  const pickUp = usePickupScheduleQuery({
    ...options,
    variables: { storeId: variables.storeId },
    skip: !isAsked || isDelivery,
  });

  const { loading, error, refetch } = isDelivery ? delivery : pickUp;
  const askAgain = () => refetch().catch(() => {});

  // Only while it has the focus: after an order this step lies beneath the summary, with an empty cart.
  const askedFor = useRef(total);
  useOnFocus(() => {
    if (!isAsked || total === askedFor.current) return;
    askedFor.current = total;
    void askAgain();
  }, [isAsked, total]);

  const answer = error ? undefined : delivery.data?.cartDeliverySchedule;
  return {
    schedules: isDelivery
      ? deliverySchedules(answer?.deliveries, cartData?.cartTotalValue)
      : [pickUpSchedule(pickUp.data?.cartPickUpSchedule?.scheduleDates)],
    pickupOnlyProducts: answer?.pickupOnlyProducts?.map(({ product }) => product) ?? [],
    isEmpty,
    loading: loading || !isAsked,
    hasFailed: Boolean(error),
    askAgain,
  };
}

function useScheduleStep() {
  const { cartData, refetchCart } = useCart();
  const { favoriteStore, favoriteDeliveryType, consumerData, addressData } = useConsumer();
  const { navigateHome } = useNavigator();
  const { advanceTo } = useCheckoutRoad();
  const { showSnackbar, tellFailure } = useSnackBar();
  const isDelivery = favoriteDeliveryType === 'DELIVERY';
  const storeId = favoriteStore?.ecommerceId ?? '';
  const addressId = addressData?.id ?? '';

  const offer = useSchedules(isDelivery, { storeId, addressId });
  const [state, merge] = useCustomState({
    freightIndex: 0,
    timeRangeId: undefined as string | undefined,
    receiverName: cartData?.receiverName || consumerData?.name || '',
  });
  const option = offer.schedules[state.freightIndex];
  // The choice outlasts a new answer that still offers it, at the new price.
  const scheduleTimeSelected = option?.scheduleDates
    .flatMap(({ scheduleTimeRanges }) => scheduleTimeRanges)
    .find(({ id, disabled }) => id === state.timeRangeId && !disabled);

  const onError = (error: ErrorLike) => showSnackbar(failureText(error), 'warning');
  const [saveDelivery] = useSaveCartDeliveryScheduleMutation({ onError });
  const [savePickUp] = useSaveCartPickupScheduleMutation({ onError });
  const [removeItems] = useRemoveCartInvalidItemsMutation({ onError: tellFailure });

  const [onSaveCartDeliverySchedule, isSaving] = useSingleRun(async () => {
    if (!option || !scheduleTimeSelected) return;
    const choice = { storeId, timeRangeId: scheduleTimeSelected.id, receiverName: state.receiverName };
    const { data } = isDelivery
      ? await saveDelivery({ variables: { ...choice, addressId, deliveryScheduleItemId: option.id } })
      : await savePickUp({ variables: choice });
    if (data) await advanceTo('checkout_payment_method');
  });

  // A cart that turns out to be empty at her press has a way of its own.
  useOnFocus(() => {
    if (!offer.isEmpty || isSaving) return;
    if (cartData) showSnackbar(translate('screen.checkout.schedule_date.cart_emptied'), 'warning');
    navigateHome();
  }, [offer.isEmpty, isSaving]);

  const [onRemoveCartInvalidItems, isRemoving] = useSingleRun(async () => {
    if (!(await removeItems({ variables: { storeId } })).data) return;
    Emitter.emit('onProductChange');
    // With the new total, the schedules are asked for again. If the cart can't be had, the card stays for another try.
    await refetchCart();
  });

  return {
    ...offer,
    ...state,
    option,
    scheduleTimeSelected,
    isDelivery,
    isSaving,
    loading: offer.loading || isRemoving,
    setReceiverName: (receiverName: string) => merge({ receiverName }),
    setScheduleTime: ({ id }: ScheduleTimeRange) => isSaving || merge({ timeRangeId: id }),
    onChangeDeliveryIndex: (freightIndex: number) => isSaving || merge({ freightIndex, timeRangeId: undefined }),
    onRemoveCartInvalidItems,
    onSaveCartDeliverySchedule,
  };
}
