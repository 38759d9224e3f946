/*
 * Sends a grade and an optional comment for an order, with a recovery that looks in the order's
 * details for the review.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import { ORDER_DETAILS_QUERY } from '@/api/orders/OrderDetails';
import type { ReviewOrderMutation, ReviewOrderMutationVariables } from '@/api/types.generated';

export const REVIEW_ORDER_MUTATION: Operation<ReviewOrderMutation, ReviewOrderMutationVariables> = gql`
  mutation ReviewOrder($orderId: ID!, $grade: Float!, $comment: String) {
    orderReview(orderId: $orderId, grade: $grade, comment: $comment) {
      message
    }
  }
`;

/**
 * Stands for the back end's own answer when the recovery finds the review in place.
 */
const done: ReviewOrderMutation = { orderReview: { __typename: 'MessageResponse', message: 'success' } };

export const useReviewOrderMutation = mutationHook(REVIEW_ORDER_MUTATION, {
  refusal: refusedUnless('success'),
  recovery:
    ({ orderId, grade }, client) =>
    async () => {
      const { order } = await fetchFresh(client, ORDER_DETAILS_QUERY, { orderId });
      // The grade must match as well: if 5 was sent and the order shows a review with 3, the
      // result is `undefined`. The comment isn't compared.
      return order?.reviewed && order.reviewGrade === grade ? done : undefined;
    },
});
