import type { ErrorLike } from '@apollo/client';
import { useRef, useState, type PropsWithChildren } from 'react';
import {
  useDeliveryScheduleQuery,
  usePickupScheduleQuery,
  useRemoveCartInvalidItemsMutation,
  useSaveCartDeliveryScheduleMutation,
  useSaveCartPickupScheduleMutation,
} from '@/api';
import { failureText, outcomeOf } from '@/client/errors';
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
import { useCheckoutNavigation } from '../useCheckoutNavigation';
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

// Requests aren't deduplicated, because one in flight may predate a change of the cart. They run one after another, so
// that the newest response wins.
const context = { queryDeduplication: false, serialKey: 'schedules' };

/** Fetches the schedules, uncached: prices and minimums depend on the current cart, and time slots fill up. */
function useSchedules(isDelivery: boolean, variables: { storeId: string; addressId: string }) {
  const { cartData } = useCart();
  const { showFailure } = useSnackBar();

  const total = cartData?.cartTotalValue;
  // A missing cart only counts as empty when the screen opens. Later, it means that the session has ended.
  const [openedEmpty] = useState(!total);
  const isCartEmpty = openedEmpty || Boolean(cartData && !total);
  const canFetch = Boolean(total) && !isCartEmpty;

  const options = {
    context,
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    onError: showFailure,
  } as const;
  const delivery = useDeliveryScheduleQuery({ ...options, variables, skip: !canFetch || !isDelivery });
  const pickUp = usePickupScheduleQuery({
    ...options,
    variables: { storeId: variables.storeId },
    skip: !canFetch || isDelivery,
  });

  const { loading, error, refetch } = isDelivery ? delivery : pickUp;
  const refetchSchedules = () => refetch().catch(() => {});

  const fetchedTotal = useRef(total);
  useOnFocus(() => {
    if (!canFetch || total === fetchedTotal.current) return;
    fetchedTotal.current = total;
    void refetchSchedules();
  }, [canFetch, total]);

  const response = error ? undefined : delivery.data?.cartDeliverySchedule;
  return {
    schedules: isDelivery
      ? deliverySchedules(response?.deliveries, cartData?.cartTotalValue)
      : [pickUpSchedule(pickUp.data?.cartPickUpSchedule?.scheduleDates)],
    pickupOnlyProducts: response?.pickupOnlyProducts?.map(({ product }) => product) ?? [],
    isCartEmpty,
    loading: loading || !canFetch,
    hasFailed: Boolean(error),
    refetchSchedules,
  };
}

function useScheduleStep() {
  const { cartData, refetchCart } = useCart();
  const { favoriteStore, favoriteDeliveryType, consumerData, addressData } = useConsumer();
  const { navigateHome } = useNavigator();
  const { advanceTo } = useCheckoutNavigation();
  const { showSnackbar, showFailure } = useSnackBar();
  const isDelivery = favoriteDeliveryType === 'DELIVERY';
  const storeId = favoriteStore?.ecommerceId ?? '';
  const addressId = addressData?.id ?? '';

  const scheduleQuery = useSchedules(isDelivery, { storeId, addressId });
  const [state, merge] = useCustomState({
    optionId: undefined as string | undefined,
    timeRangeId: undefined as string | undefined,
    receiverName: cartData?.receiverName || consumerData?.name || '',
  });
  const { schedules } = scheduleQuery;
  const freightIndex = Math.max(
    0,
    schedules.findIndex(({ id }) => id === state.optionId),
  );
  const option = schedules[freightIndex];
  // A refetch keeps the chosen time if it's still offered, at its new price.
  const scheduleTimeSelected = option?.scheduleDates
    .flatMap(({ scheduleTimeRanges }) => scheduleTimeRanges)
    .find(({ id, disabled }) => id === state.timeRangeId && !disabled);

  const onError = (error: ErrorLike) => {
    showSnackbar(failureText(error), 'warning');
    // The time slot may have begun, or filled up.
    if (outcomeOf(error) !== 'lost') void scheduleQuery.refetchSchedules();
  };
  const [saveDelivery] = useSaveCartDeliveryScheduleMutation({ onError });
  const [savePickUp] = useSaveCartPickupScheduleMutation({ onError });
  const [removeItems] = useRemoveCartInvalidItemsMutation({ onError: showFailure });

  const [onSaveCartDeliverySchedule, isSaving] = useSingleRun(async () => {
    if (!option || !scheduleTimeSelected) return;
    const choice = { storeId, timeRangeId: scheduleTimeSelected.id, receiverName: state.receiverName };
    const { data } = isDelivery
      ? await saveDelivery({ variables: { ...choice, addressId, deliveryScheduleItemId: option.id } })
      : await savePickUp({ variables: choice });
    if (data) await advanceTo('checkout_payment_method');
  });

  // Only while focused: after an order, this screen is beneath the summary and the cart is empty. While saving,
  // `advanceTo` deals with a cart that turns out to be empty.
  useOnFocus(() => {
    if (!scheduleQuery.isCartEmpty || isSaving) return;
    if (cartData) showSnackbar(translate('screen.checkout.schedule_date.cart_emptied'), 'warning');
    navigateHome();
  }, [scheduleQuery.isCartEmpty, isSaving]);

  const [onRemoveCartInvalidItems, isRemoving] = useSingleRun(async () => {
    if (!(await removeItems({ variables: { storeId } })).data) return;
    Emitter.emit('onProductChange');
    // A new total refetches the schedules. If the cart can't be fetched, the products stay listed for another try.
    await refetchCart();
  });

  return {
    ...scheduleQuery,
    ...state,
    freightIndex,
    option,
    scheduleTimeSelected,
    isDelivery,
    isSaving,
    loading: scheduleQuery.loading || isRemoving,
    setReceiverName: (receiverName: string) => merge({ receiverName }),
    setScheduleTime: ({ id }: ScheduleTimeRange) => isSaving || merge({ timeRangeId: id }),
    onChangeDeliveryIndex: (index: number) =>
      isSaving || merge({ optionId: schedules[index]?.id, timeRangeId: undefined }),
    onRemoveCartInvalidItems,
    onSaveCartDeliverySchedule,
  };
}
