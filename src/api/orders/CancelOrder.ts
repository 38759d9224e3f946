/*
 * Requests the cancellation of an order, with a recovery that learns from the order's details
 * whether the request was registered.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import { ORDER_DETAILS_QUERY } from '@/api/orders/OrderDetails';
import type { CancelOrderMutation, CancelOrderMutationVariables } from '@/api/types.generated';

export const CANCEL_ORDER_MUTATION: Operation<CancelOrderMutation, CancelOrderMutationVariables> = gql`
  mutation CancelOrder($orderId: ID!, $description: String) {
    cancelOrder(orderId: $orderId, description: $description) {
      message
    }
  }
`;

/**
 * Has the same shape and word as a successful answer, so a recovered cancellation can be handled
 * like an ordinary one.
 */
const done: CancelOrderMutation = { cancelOrder: { __typename: 'MessageResponse', message: 'success' } };

export const useCancelOrderMutation = mutationHook(CANCEL_ORDER_MUTATION, {
  refusal: refusedUnless('success'),
  recovery:
    ({ orderId }, client) =>
    async () => {
      const { order } = await fetchFresh(client, ORDER_DETAILS_QUERY, { orderId });
      // The date is the proof of the request. With no order or no date, `undefined` leaves the
      // cancellation unconfirmed.
      return order?.requestCancelDate ? done : undefined;
    },
});
