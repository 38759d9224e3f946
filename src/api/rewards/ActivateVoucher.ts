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

export const useActivateVoucherMutation = mutationHook(ACTIVATE_VOUCHER_MUTATION);
