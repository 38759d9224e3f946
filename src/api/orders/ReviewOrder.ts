import { askAnew } from '@/client/askAnew';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { ORDER_DETAILS_QUERY } from '@/api/orders/OrderDetails';
import { unlessSaid } from '@/api/refusal';
import type { ReviewOrderMutation, ReviewOrderMutationVariables } from '@/api/types.generated';

export const REVIEW_ORDER_MUTATION: Operation<ReviewOrderMutation, ReviewOrderMutationVariables> = gql`
  mutation ReviewOrder($orderId: ID!, $grade: Float!, $comment: String) {
    orderReview(orderId: $orderId, grade: $grade, comment: $comment) {
      message
    }
  }
`;

const done: ReviewOrderMutation = { orderReview: { __typename: 'MessageResponse', message: 'success' } };

export const useReviewOrderMutation = mutationHook(REVIEW_ORDER_MUTATION, {
  refusal: ({ orderReview }) => unlessSaid('success', orderReview?.message),
  trace:
    ({ orderId, grade }, client) =>
    async () => {
      const { order } = await askAnew(client, ORDER_DETAILS_QUERY, { orderId });
      return order?.reviewed && order.reviewGrade === grade ? done : undefined;
    },
});
