/*
 * Deactivates the user's cashback and shares the balance module's queries and amount writer, so
 * the mutation result, the refetched balance and the recovery path all deal in the same two
 * amounts.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { withEvent } from '@/api/completedEvent';
import { BALANCE_QUERIES, GET_USER_CASHBACK_HOME_QUERY, writeCashbackAmounts } from './GetUserCashbackHome';
import type { InactivateUserCashbackMutation, InactivateUserCashbackMutationVariables } from '@/api/types.generated';

export const INACTIVATE_USER_CASHBACK_MUTATION: Operation<
  InactivateUserCashbackMutation,
  InactivateUserCashbackMutationVariables
> = gql`
  mutation InactivateUserCashback {
    inactivateUserCashback {
      activated_amount
      inactivated_amount
    }
  }
`;

const useOperation = mutationHook(INACTIVATE_USER_CASHBACK_MUTATION, {
  refetchQueries: BALANCE_QUERIES,
  awaitRefetchQueries: true,
  recovery: (_, client) => async () => {
    const { getUserCashback: balance } = await fetchFresh(client, GET_USER_CASHBACK_HOME_QUERY, {});
    // Only an activated amount of exactly 0 counts as proof that the deactivation went through: 0
    // hands back the balance in the mutation's shape, while 25 or a missing balance gives
    // undefined.
    return balance?.activated_amount === 0 ? { inactivateUserCashback: balance } : undefined;
  },
});

export const useInactivateUserCashbackMutation: typeof useOperation = (options) => {
  const onCompleted = withEvent(
    'CASHBACK_DEACTIVATED',
    ({ inactivateUserCashback: cashback }) => cashback && { value: cashback.inactivated_amount },
    options?.onCompleted,
  );
  return useOperation({
    ...options,
    // Set after the spread, so it replaces any update the caller passes; the caller's onCompleted
    // survives because withEvent received it above.
    update: (_, { data }) => writeCashbackAmounts(data?.inactivateUserCashback),
    onCompleted,
  });
};
