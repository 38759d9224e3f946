import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { FIRST_WALLET_BENEFIT_QUERY } from '@/api/rewards/FirstWalletBenefit';
import { WALLET_BENEFITS_QUERY } from '@/api/rewards/WalletBenefits';
import type { AddBenefitToWalletMutation, AddBenefitToWalletMutationVariables } from '@/api/types.generated';

export const ADD_BENEFIT_TO_WALLET_MUTATION: Operation<
  AddBenefitToWalletMutation,
  AddBenefitToWalletMutationVariables
> = gql`
  mutation AddBenefitToWallet($code: String!) {
    addBenefitToWallet(code: $code) {
      error
      message
      status
      benefitId
    }
  }
`;

export const useAddBenefitToWalletMutation = mutationHook(ADD_BENEFIT_TO_WALLET_MUTATION, {
  makesOld: [WALLET_BENEFITS_QUERY, FIRST_WALLET_BENEFIT_QUERY],
});
