import { gql } from '@apollo/client';
import { mutationHook, type Operation } from '@/client/operations';
import type { InactivateUserCashbackMutation, InactivateUserCashbackMutationVariables } from '@/api/types.generated';

export const INACTIVATE_USER_CASHBACK_MUTATION: Operation<InactivateUserCashbackMutation, InactivateUserCashbackMutationVariables> = gql`
  mutation InactivateUserCashback {
    inactivateUserCashback {
      activated_amount
      inactivated_amount
    }
  }
`;

export const useInactivateUserCashbackMutation = mutationHook(INACTIVATE_USER_CASHBACK_MUTATION);
