import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { FIRST_WALLET_BENEFIT_QUERY } from '@/api/rewards/FirstWalletBenefit';
import { WALLET_BENEFITS_QUERY } from '@/api/rewards/WalletBenefits';
import type { ActivateBenefitMutation, ActivateBenefitMutationVariables } from '@/api/types.generated';

export const ACTIVATE_BENEFIT_MUTATION: Operation<ActivateBenefitMutation, ActivateBenefitMutationVariables> = gql`
  mutation ActivateBenefit($benefitId: String!, $active: Boolean!) {
    activateBenefitInWallet(benefitId: $benefitId, active: $active) {
      benefitId
      error
      message
      status
    }
  }
`;

export const useActivateBenefitMutation = mutationHook(ACTIVATE_BENEFIT_MUTATION, {
  makesOld: [WALLET_BENEFITS_QUERY, FIRST_WALLET_BENEFIT_QUERY],
});
