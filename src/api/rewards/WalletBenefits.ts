/*
 * Fetches pages of wallet coupons, with one document behind both a plain and a paginated hook, so
 * both share one selection and one set of variables. `page` and `pageSize` are required, while the
 * `consumed` and `expired` filters may be left out.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, queryHook, type Operation } from '@/client/operations';
import type { WalletBenefitsQuery, WalletBenefitsQueryVariables } from '@/api/types.generated';
import { COUPON_FRAGMENT } from './CouponFragment';

export const WALLET_BENEFITS_QUERY: Operation<WalletBenefitsQuery, WalletBenefitsQueryVariables> = gql`
  query WalletBenefits($page: Float!, $pageSize: Float!, $consumed: Boolean, $expired: Boolean) {
    walletBenefits(page: $page, pageSize: $pageSize, consumed: $consumed, expired: $expired) {
      items {
        ...CouponFragment
      }
      page
      records
    }
  }
  ${COUPON_FRAGMENT}
`;

export const useWalletBenefitsQuery = queryHook(WALLET_BENEFITS_QUERY);
export const useWalletBenefitsPaginatedQuery = paginatedQueryHook(WALLET_BENEFITS_QUERY);
