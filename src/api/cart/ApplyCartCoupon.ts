/*
 * Applies a coupon to a store's cart. When the outcome is unclear, the cart itself is fetched
 * again to see whether it now carries the coupon.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CART_QUERY } from '@/api/cart/Cart';
import type { ApplyCartCouponMutation, ApplyCartCouponMutationVariables } from '@/api/types.generated';
import { isSameText } from '@/utils/isSameText';

export const APPLY_CART_COUPON_MUTATION: Operation<ApplyCartCouponMutation, ApplyCartCouponMutationVariables> = gql`
  mutation ApplyCartCoupon($storeId: ID!, $coupon: String!) {
    applyCartCoupon(storeId: $storeId, coupon: $coupon) {
      couponDiscountValue
      freeShipping
    }
  }
`;

export const useApplyCartCouponMutation = mutationHook(APPLY_CART_COUPON_MUTATION, {
  recovery:
    ({ storeId, coupon }, client) =>
    async () => {
      const { cart } = await fetchFresh(client, CART_QUERY, { storeId });
      // A cart without the coupon, or with another one, is no proof, so nothing is recovered.
      if (!cart || !isSameText(cart.coupon, coupon)) return undefined;
      // The cart calls the flag `freeShippingCoupon` and the mutation calls it `freeShipping`, so
      // it is renamed to fit the mutation's answer.
      const { couponDiscountValue, freeShippingCoupon: freeShipping } = cart;
      return { applyCartCoupon: { __typename: 'ApplyCartCouponResponse', couponDiscountValue, freeShipping } };
    },
});
