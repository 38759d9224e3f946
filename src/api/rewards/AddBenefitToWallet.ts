/*
 * Adds a coupon to the wallet by its code. As the request has no id to look for, the recovery
 * searches the wallet's pages for the code and builds the answer from the coupon it finds.
 */
import type { ApolloClient } from '@apollo/client';
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { FIRST_WALLET_BENEFIT_QUERY } from '@/api/rewards/FirstWalletBenefit';
import { WALLET_BENEFITS_QUERY } from '@/api/rewards/WalletBenefits';
import { acceptedChange } from '@/api/rewards/walletResponse';
import type { AddBenefitToWalletMutation, AddBenefitToWalletMutationVariables } from '@/api/types.generated';
import { isSameText } from '@/utils/isSameText';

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
  // Only `error` decides here; `status` isn't consulted, unlike when a coupon is activated.
  refusal: (response) => (response && !response.error ? undefined : (response?.message ?? '')),
  refetchQueries: [WALLET_BENEFITS_QUERY, FIRST_WALLET_BENEFIT_QUERY],
  recovery:
    ({ code }, client) =>
    async () => {
      const benefitId = await findInWallet(client, code);
      return benefitId === undefined ? undefined : { addBenefitToWallet: acceptedChange(benefitId) };
    },
});

const PAGE_SIZE = 10;

/** Returns the id of the coupon with this code. */
async function findInWallet(client: ApolloClient, code: string) {
  // Loads one page at a time, so the search ends at the page that has the coupon.
  for (let page = 1; ; page++) {
    const { walletBenefits } = await fetchFresh(client, WALLET_BENEFITS_QUERY, { page, pageSize: PAGE_SIZE });
    const coupon = walletBenefits?.items.find((each) => isSameText(each?.code, code));
    if (coupon) return coupon.benefitId;
    // With 25 records, page 3 is the last, as 3 × 10 ≥ 25. A missing answer counts as 0 records
    // and ends the search at once.
    if (page * PAGE_SIZE >= (walletBenefits?.records ?? 0)) return undefined;
  }
}
