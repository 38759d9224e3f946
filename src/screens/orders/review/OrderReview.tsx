/*
 * Loads an order and lets the shopper review it. The form appears at once, even before the order
 * has arrived, and a retry view or a not-found view takes its place if the request ends without
 * one.
 */
import { useOrderDetailsQuery } from '@/api';
import { ModalScreen } from '@/components/ModalScreen/ModalScreen';
import { SafeAreaView } from '@/components/SafeAreaView/SafeAreaView';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { OrderNotFound } from '../OrderNotFound';
import { ReviewForm } from './ReviewForm';
import { useReviewHeader } from './useReviewHeader';

export function OrderReview() {
  useRedirectToLogin();
  const { id = '', openByHome = false } = useNavigator<'order_review'>().params;
  useReviewHeader(id, openByHome);
  const { data, loading, error, refetch } = useOrderDetailsQuery({
    variables: { orderId: id },
    skip: !id,
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });

  // A missing id skips the query, which leaves no data, loading or error, so it ends at
  // `OrderNotFound`. The key gives another order a fresh form.
  return (
    <SafeAreaView flex={1} bg="white">
      <ModalScreen containerProps={{ pb: 't0' }}>
        {data?.order || loading ? (
          <ReviewForm key={id} id={id} order={data?.order} openByHome={openByHome} />
        ) : error ? (
          <TryAgain onPress={refetch} />
        ) : (
          <OrderNotFound />
        )}
      </ModalScreen>
    </SafeAreaView>
  );
}
