/*
 * Defines the coupon fields for wallet lists. `id` and `benefitId` are separate fields, and
 * activating a coupon takes the latter.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { CouponFragment } from '@/api/types.generated';

export const COUPON_FRAGMENT: Fragment<CouponFragment> = gql`
  fragment CouponFragment on WalletBenefit {
    id
    active
    activeAt
    benefitId
    benefitTitle
    code
    consumedAt
    expiresAt
    validityStartsAt
    value
    minimumValue
  }
`;
