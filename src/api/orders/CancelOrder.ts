import { askAnew } from '@/client/askAnew';
import { gql } from '@/client/gql';
import { mutationHook, unlessSaid, type Operation } from '@/client/operations';
import { ORDER_DETAILS_QUERY } from '@/api/orders/OrderDetails';
import type { CancelOrderMutation, CancelOrderMutationVariables } from '@/api/types.generated';

export const CANCEL_ORDER_MUTATION: Operation<CancelOrderMutation, CancelOrderMutationVariables> = gql`
  mutation CancelOrder($orderId: ID!, $description: String) {
    cancelOrder(orderId: $orderId, description: $description) {
      message
    }
  }
`;

const done: CancelOrderMutation = { cancelOrder: { __typename: 'MessageResponse', message: 'success' } };

export const useCancelOrderMutation = mutationHook(CANCEL_ORDER_MUTATION, {
  refusal: unlessSaid('success'),
  trace:
    ({ orderId }, client) =>
    async () => {
      const { order } = await askAnew(client, ORDER_DETAILS_QUERY, { orderId });
      return order?.requestCancelDate ? done : undefined;
    },
});
