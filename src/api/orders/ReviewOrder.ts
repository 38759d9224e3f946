import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { ReviewOrderMutation, ReviewOrderMutationVariables } from '@/api/types.generated';

export const REVIEW_ORDER_MUTATION: Operation<ReviewOrderMutation, ReviewOrderMutationVariables> = gql`
  mutation ReviewOrder($orderId: ID!, $grade: Float!, $comment: String) {
    orderReview(orderId: $orderId, grade: $grade, comment: $comment) {
      message
    }
  }
`;

export const useReviewOrderMutation = mutationHook(REVIEW_ORDER_MUTATION);
