/*
 * Activates part of the shopper's cashback, updates the cached balance at once and refetches the
 * queries that show it. An unclear outcome is settled by comparing the balance before and after. A
 * completed activation is also reported as an analytics event.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { cacheAccess } from '@/client/cache';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { withEvent } from '@/api/completedEvent';
import { BALANCE_QUERIES, GET_USER_CASHBACK_HOME_QUERY, writeCashbackAmounts } from './GetUserCashbackHome';
import type { ActivateUserCashbackMutation, ActivateUserCashbackMutationVariables } from '@/api/types.generated';

export const ACTIVATE_USER_CASHBACK_MUTATION: Operation<
  ActivateUserCashbackMutation,
  ActivateUserCashbackMutationVariables
> = gql`
  mutation ActivateUserCashback($amount: Float) {
    activateUserCashback(amount: $amount) {
      activated_amount
      inactivated_amount
    }
  }
`;

const useOperation = mutationHook(ACTIVATE_USER_CASHBACK_MUTATION, {
  refetchQueries: BALANCE_QUERIES,
  awaitRefetchQueries: true,
  recovery: ({ amount }, client) => {
    // Has to be read before the fresh fetch, which may overwrite the cached amount. Without a
    // cached balance it counts as 0.
    const before = cacheAccess.readQuery(GET_USER_CASHBACK_HOME_QUERY)?.getUserCashback?.activated_amount ?? 0;
    return async () => {
      const { getUserCashback: balance } = await fetchFresh(client, GET_USER_CASHBACK_HOME_QUERY, {});
      // With 10 active before and 5 requested, a fresh balance of 15 leaves 0 missing and proves
      // the activation; a balance still at 10 leaves 5 and proves nothing. The tolerance absorbs
      // rounding of decimal fractions.
      const missing = before + (amount ?? 0) - (balance?.activated_amount ?? 0);
      return Math.abs(missing) < 0.01 ? { activateUserCashback: balance } : undefined;
    };
  },
});

export const useActivateUserCashbackMutation: typeof useOperation = (options) => {
  const onCompleted = withEvent(
    'CASHBACK_ACTIVATE',
    ({ activateUserCashback: cashback }) => cashback && { value: cashback.activated_amount },
    options?.onCompleted,
  );
  // `update` and `onCompleted` come after the spread and replace the caller's. The caller's
  // `onCompleted` is passed to `withEvent`, but an `update` of its own would be lost.
  return useOperation({
    ...options,
    update: (_, { data }) => writeCashbackAmounts(data?.activateUserCashback),
    onCompleted,
  });
};
