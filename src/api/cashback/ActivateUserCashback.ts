import { gql } from '@apollo/client';
import { mutationHook, type Operation } from '@/client/operations';
import type { ActivateUserCashbackMutation, ActivateUserCashbackMutationVariables } from '@/api/types.generated';

export const ACTIVATE_USER_CASHBACK_MUTATION: Operation<ActivateUserCashbackMutation, ActivateUserCashbackMutationVariables> = gql`
  mutation ActivateUserCashback($amount: Float) {
    activateUserCashback(amount: $amount) {
      activated_amount
      inactivated_amount
    }
  }
`;

export const useActivateUserCashbackMutation = mutationHook(ACTIVATE_USER_CASHBACK_MUTATION);
