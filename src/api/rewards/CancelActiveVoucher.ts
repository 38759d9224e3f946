/*
 * Cancels the user's active voucher and reports `VOUCHER_CANCELED` with its value and cost. The
 * mutation takes no id, and its recovery succeeds when no voucher is active any more.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { withEvent } from '@/api/completedEvent';
import { ACTIVE_VOUCHER_QUERY } from '@/api/rewards/ActiveVoucher';
import { fetchFresh } from '@/client/fetchFresh';
import { cacheAccess } from '@/client/cache';
import type { CancelActiveVoucherMutation, CancelActiveVoucherMutationVariables } from '@/api/types.generated';

export const CANCEL_ACTIVE_VOUCHER_MUTATION: Operation<
  CancelActiveVoucherMutation,
  CancelActiveVoucherMutationVariables
> = gql`
  mutation CancelActiveVoucher {
    cancelActiveVoucher {
      _id
      points
      money
      activated_at
      initial_date
      final_date
      expires_at
    }
  }
`;

const useOperation = mutationHook(CANCEL_ACTIVE_VOUCHER_MUTATION, {
  recovery: (_, client) => {
    // Read from the cache before the fresh query, since afterwards there's no voucher left to
    // describe. If the cache has none, the result holds `null`.
    const cancelled = cacheAccess.readQuery(ACTIVE_VOUCHER_QUERY)?.activeVoucher ?? null;
    return async () => {
      const { activeVoucher } = await fetchFresh(client, ACTIVE_VOUCHER_QUERY, {});
      // The reverse of activating: a voucher that is still there means that the cancellation isn't
      // confirmed.
      return activeVoucher ? undefined : { cancelActiveVoucher: cancelled };
    };
  },
});

export const useCancelActiveVoucherMutation: typeof useOperation = (options) => {
  const onCompleted = withEvent(
    'VOUCHER_CANCELED',
    ({ cancelActiveVoucher: voucher }) => voucher && { value: voucher.money, 'voucher cost': voucher.points },
    options?.onCompleted,
  );
  return useOperation({ ...options, onCompleted });
};
