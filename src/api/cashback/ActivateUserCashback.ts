import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { withEvent } from '@/api/completedEvent';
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

const useOperation = mutationHook(ACTIVATE_USER_CASHBACK_MUTATION);

export const useActivateUserCashbackMutation: typeof useOperation = (options) => {
  const onCompleted = withEvent(
    'CASHBACK_ACTIVATE',
    ({ activateUserCashback: cashback }) => cashback && { value: cashback.activated_amount },
    options?.onCompleted,
  );
  return useOperation({ ...options, onCompleted });
};
