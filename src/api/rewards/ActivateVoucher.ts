/*
 * Activates a voucher at a unit and reports the event `VOUCHER_ACTIVATED` with its value and cost
 * on completion. The recovery takes the user's active voucher as the result.
 */
import { withEvent } from '@/api/completedEvent';
import { ACTIVE_VOUCHER_QUERY } from '@/api/rewards/ActiveVoucher';
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { ActivateVoucherMutation, ActivateVoucherMutationVariables } from '@/api/types.generated';

export const ACTIVATE_VOUCHER_MUTATION: Operation<ActivateVoucherMutation, ActivateVoucherMutationVariables> = gql`
  mutation ActivateVoucher($id: ID!, $unitId: String!) {
    activateVoucher(_id: $id, unitId: $unitId) {
      _id
      points
      money
      initial_date
      final_date
      activated_at
      expires_at
    }
  }
`;

const useOperation = mutationHook(ACTIVATE_VOUCHER_MUTATION, {
  // `ACTIVE_VOUCHER_QUERY` selects every field of this mutation's answer, which is why its voucher
  // can stand in for it. A field added to the mutation must be added there too.
  recovery: (_, client) => async () => {
    const { activeVoucher } = await fetchFresh(client, ACTIVE_VOUCHER_QUERY, {});
    // There's never more than one, and its `_id` may not be that of the voucher on offer.
    return activeVoucher ? { activateVoucher: activeVoucher } : undefined;
  },
});

export const useActivateVoucherMutation: typeof useOperation = (options) => {
  const onCompleted = withEvent(
    'VOUCHER_ACTIVATED',
    ({ activateVoucher: voucher }) => voucher && { value: voucher.money, 'voucher cost': voucher.points },
    options?.onCompleted,
  );
  // `onCompleted` must follow the spread, or the caller's own callback would replace the one that
  // reports the event.
  return useOperation({ ...options, onCompleted });
};
