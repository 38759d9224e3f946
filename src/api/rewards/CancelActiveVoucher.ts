import { gql } from '@apollo/client';
import { mutationHook, type Operation } from '@/client/operations';
import type { CancelActiveVoucherMutation, CancelActiveVoucherMutationVariables } from '@/api/types.generated';

export const CANCEL_ACTIVE_VOUCHER_MUTATION: Operation<CancelActiveVoucherMutation, CancelActiveVoucherMutationVariables> = gql`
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

export const useCancelActiveVoucherMutation = mutationHook(CANCEL_ACTIVE_VOUCHER_MUTATION);
