import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { usePendingOrderReviewQuery } from '@/api';
import { lastPendingOrderReviewDismissReactiveVar as dismissal } from '@/client/local/persistedVariables';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const WEEK = 7 * 24 * 60 * 60 * 1000;

function isDismissed(orderId: string) {
  const last = dismissal();
  return last?.orderId === orderId && Date.now() - (last.dismissDate ?? 0) < WEEK;
}

/** Opens the review of the last order, unless the shopper has dismissed it within the last week. */
export function usePendingOrderReview() {
  const { isLoggedIn, favoriteStore } = useConsumer();
  const { navigate } = useNavigator();
  const isFocused = useIsFocused();
  const [dueOrderId, setDueOrderId] = useState<string>();
  const storeId = favoriteStore?.ecommerceId ?? '';

  const { data } = usePendingOrderReviewQuery({
    variables: { storeId },
    skip: !isLoggedIn || !storeId || !favoriteStore?.orderReview,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    isRetried: false,
    onCompleted: ({ lastOrderWithoutReview }) => {
      const id = lastOrderWithoutReview?.order?.id;
      if (!id) dismissal(null);
      setDueOrderId(id && !isDismissed(id) ? id : undefined);
    },
  });

  const openReview = useEffectEvent((id: string) => {
    setDueOrderId(undefined);
    if (id === data?.lastOrderWithoutReview?.order?.id) navigate('order_review', { id, openByHome: true });
  });
  // The shopper may log in on the way to the cart: the review waits until they are back on the home.
  useEffect(() => {
    if (!dueOrderId || !isFocused) return;
    const timer = setTimeout(openReview, 0, dueOrderId);
    return () => clearTimeout(timer);
  }, [dueOrderId, isFocused]);
}
