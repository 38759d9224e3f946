/*
 * Loads just the first coupon of the wallet, with page and size fixed in the query. Adding or
 * activating a coupon names it among the queries to refetch, along with the full list.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { FirstWalletBenefitQuery, FirstWalletBenefitQueryVariables } from '@/api/types.generated';
import { COUPON_FRAGMENT } from './CouponFragment';

export const FIRST_WALLET_BENEFIT_QUERY: Operation<FirstWalletBenefitQuery, FirstWalletBenefitQueryVariables> = gql`
  query FirstWalletBenefit {
    walletBenefits(page: 1, pageSize: 1) {
      items {
        ...CouponFragment
      }
      page
      records
    }
  }
  ${COUPON_FRAGMENT}
`;

export const useFirstWalletBenefitQuery = queryHook(FIRST_WALLET_BENEFIT_QUERY);
