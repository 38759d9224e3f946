import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { CancelOrderMutation, CancelOrderMutationVariables } from '@/api/types.generated';

export const CANCEL_ORDER_MUTATION: Operation<CancelOrderMutation, CancelOrderMutationVariables> = gql`
  mutation CancelOrder($orderId: ID!, $description: String) {
    cancelOrder(orderId: $orderId, description: $description) {
      message
    }
  }
`;

export const useCancelOrderMutation = mutationHook(CANCEL_ORDER_MUTATION);
