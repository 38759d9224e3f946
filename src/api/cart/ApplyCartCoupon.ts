import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { ApplyCartCouponMutation, ApplyCartCouponMutationVariables } from '@/api/types.generated';

export const APPLY_CART_COUPON_MUTATION: Operation<ApplyCartCouponMutation, ApplyCartCouponMutationVariables> = gql`
  mutation ApplyCartCoupon($storeId: ID!, $coupon: String!) {
    applyCartCoupon(storeId: $storeId, coupon: $coupon) {
      couponDiscountValue
      freeShipping
    }
  }
`;

export const useApplyCartCouponMutation = mutationHook(APPLY_CART_COUPON_MUTATION);
