/*
 * Switches a coupon in the wallet on or off. Since the answer comes before the change is made, the
 * recovery polls the coupon's status until it shows the wanted state or the time is up.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { COUPON_STATUS_QUERY } from '@/api/rewards/CouponStatus';
import { FIRST_WALLET_BENEFIT_QUERY } from '@/api/rewards/FirstWalletBenefit';
import { WALLET_BENEFITS_QUERY } from '@/api/rewards/WalletBenefits';
import { acceptedChange } from '@/api/rewards/walletResponse';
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

/** How many ms a change may take: the back end responds before the change is made. */
const TIME_TO_TAKE_EFFECT = 10_000;

export const useActivateBenefitMutation = mutationHook(ACTIVATE_BENEFIT_MUTATION, {
  // Both signs must agree: a `success` status with an `error` is still a refusal.
  refusal: (response) => (response?.status === 'success' && !response.error ? undefined : (response?.message ?? '')),
  refetchQueries: [WALLET_BENEFITS_QUERY, FIRST_WALLET_BENEFIT_QUERY],
  recovery: ({ benefitId, active }, client) => {
    let deadline: number | undefined;
    return async () => {
      // Set on the first run and kept outside the function, so a repeated run shares the same ten
      // seconds instead of starting anew.
      deadline ??= Date.now() + TIME_TO_TAKE_EFFECT;
      for (;;) {
        const { benefitInWallet } = await fetchFresh(client, COUPON_STATUS_QUERY, { benefitInWalletId: benefitId });
        if (benefitInWallet?.active === active) return { activateBenefitInWallet: acceptedChange(benefitId) };
        // Checked after the status, so even a run past the deadline looks once. A missing coupon
        // matches neither `true` nor `false` and is polled for as well.
        if (Date.now() > deadline) return undefined;
        await new Promise((resolve) => setTimeout(resolve, 1000));
      }
    };
  },
});
