/*
 * Sends an order's review and writes it into the Apollo cache, so that screens reading the order
 * from there show it without another request.
 */
import { useReviewOrderMutation } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';

/** Returns a function that sends the review. The screen closes on success, and otherwise keeps what was typed. */
export function useSendReview(orderId: string) {
  const { back } = useNavigator();
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const [review] = useReviewOrderMutation({
    optimisticResponse: { orderReview: { __typename: 'MessageResponse', message: 'success' } },
    onError: showUnexpectedError,
    onCompleted: () => {
      showSnackbar(translate('screen.order_review.form.send_form_success'), 'success');
      back();
    },
  });

  return (grade: number, comment: string) =>
    review({
      variables: { orderId, grade, comment },
      // Runs first with the optimistic response and again with the server's; if the mutation
      // fails, Apollo drops the optimistic write and the order shows its earlier values. The
      // fields come from the arguments, as the optimistic response carries only a message.
      update: (cache) => {
        cache.modify({
          id: cache.identify({ __typename: 'Order', id: orderId }),
          fields: { reviewed: () => true, reviewGrade: () => grade, reviewComment: () => comment },
        });
      },
    });
}
