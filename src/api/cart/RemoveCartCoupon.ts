/*
 * Takes the coupon off a store's cart. Doing so twice ends in the same cart, hence idempotent. The
 * new totals aren't in the answer and need the cart query.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { RemoveCartCouponMutation, RemoveCartCouponMutationVariables } from '@/api/types.generated';

export const REMOVE_CART_COUPON_MUTATION: Operation<RemoveCartCouponMutation, RemoveCartCouponMutationVariables> = gql`
  mutation RemoveCartCoupon($storeId: ID!) {
    removeCartCoupon(storeId: $storeId) {
      message
    }
  }
`;

export const useRemoveCartCoupon = mutationHook(REMOVE_CART_COUPON_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('success'),
});
