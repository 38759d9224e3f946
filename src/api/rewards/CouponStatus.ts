/*
 * Loads only the state of a coupon, which keeps repeated requests small. The recovery of
 * `useActivateBenefitMutation` polls it and compares `active`.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { CouponStatusQuery, CouponStatusQueryVariables } from '@/api/types.generated';

export const COUPON_STATUS_QUERY: Operation<CouponStatusQuery, CouponStatusQueryVariables> = gql`
  query CouponStatus($benefitInWalletId: String!) {
    benefitInWallet(id: $benefitInWalletId) {
      activeAt
      consumedAt
      active
    }
  }
`;

export const useCouponStatusQuery = queryHook(COUPON_STATUS_QUERY);
