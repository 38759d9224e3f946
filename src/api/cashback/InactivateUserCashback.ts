import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { withEvent } from '@/api/completedEvent';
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

const useOperation = mutationHook(INACTIVATE_USER_CASHBACK_MUTATION);

export const useInactivateUserCashbackMutation: typeof useOperation = (options) => {
  const onCompleted = withEvent(
    'CASHBACK_DEACTIVATED',
    ({ inactivateUserCashback: cashback }) => cashback && { value: cashback.inactivated_amount },
    options?.onCompleted,
  );
  return useOperation({ ...options, onCompleted });
};
