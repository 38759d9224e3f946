import { difference, percentOf, sum } from '@/utils/money';
import type { Cart, CartItem } from './CartContext';
import { lineValue, nonEmptyLines } from './lines';

/** Applies a change to a cart. It's idempotent: a cart that already includes the change stays the same. */
export type CartEdit = (cart: Cart) => Cart;

/** Only the back end knows the order's total: after an edit it's unknown until the cart is refetched. */
const unpriced = { checkOutTotalValueWithShipping: null };

/** Recomputes count and total from the lines. A product sold by weight counts as one. */
function withLines(cart: Cart, cartItems: CartItem[]) {
  const lines = nonEmptyLines({ cartItems });
  const quantityOfItems = lines.reduce((count, line) => count + (line.product.initialWeight ? 1 : line.quantity), 0);
  return { ...cart, ...unpriced, cartItems, quantityOfItems, cartTotalValue: sum(...lines.map(lineValue)) };
}

/** Replaces the product's line where it is, or adds it at the end. Null removes it. */
function withLine(cart: Cart, productId: string, line: CartItem | null) {
  const lines = cart.cartItems ?? [];
  const others = lines.filter(({ product }) => product.id !== productId);
  const index = lines.findIndex(({ product }) => product.id === productId);
  if (line) others.splice(index < 0 ? others.length : index, 0, line);
  return withLines(cart, others);
}

const couponDiscountOn = (cart: Cart, amount: number) =>
  cart.couponPercentage ? percentOf(amount, cart.couponPercentage) : cart.couponDiscountValue;

/** A coupon of a fixed value may be worth more than what is left in the cart. */
const subtract = (amount: number | null, deduction: number | null) => Math.max(0, difference(amount, deduction));

/** For a stepper: without a coupon, the cart isn't refetched afterwards, so the fee is computed here too. */
export const setLine =
  (productId: string, line: CartItem | null): CartEdit =>
  (before) => {
    const cart = withLine(before, productId, line);
    const ecommerceFeeValue = percentOf(cart.cartTotalValue, cart.ecommerceFee);
    const couponDiscountValue = couponDiscountOn(cart, cart.cartTotalValue);
    const subTotal = subtract(sum(cart.cartTotalValue, ecommerceFeeValue), couponDiscountValue);
    return { ...cart, ecommerceFeeValue, couponDiscountValue, subTotal };
  };

/** For other quantity changes: the cart is refetched afterwards, and the fee stays as it was until then. */
export const addLine =
  (productId: string, line: CartItem | null): CartEdit =>
  (before) => {
    const cart = withLine(before, productId, line);
    const withFee = sum(cart.cartTotalValue, cart.ecommerceFeeValue);
    const couponDiscountValue = couponDiscountOn(cart, cart.cartTotalValue);
    return { ...cart, couponDiscountValue, subTotal: subtract(withFee, couponDiscountOn(cart, withFee)) };
  };

export const removeLine =
  (productId: string): CartEdit =>
  (before) => {
    const cart = withLine(before, productId, null);
    return { ...cart, subTotal: subtract(before.subTotal, difference(before.cartTotalValue, cart.cartTotalValue)) };
  };

export const removeAllLines: CartEdit = (cart) => ({ ...withLines(cart, []), subTotal: 0 });

export const annotateLine =
  (productId: string, notes: Partial<Pick<CartItem, 'acceptSimilar' | 'remarks'>>): CartEdit =>
  (cart) => ({
    ...cart,
    cartItems: cart.cartItems?.map((line) => (line.product.id === productId ? { ...line, ...notes } : line)) ?? null,
  });

type Coupon = Pick<Cart, 'coupon' | 'couponDiscountValue' | 'freeShippingCoupon'>;

export const setCoupon =
  (coupon: Coupon): CartEdit =>
  (cart) => ({
    ...cart,
    ...coupon,
    ...unpriced,
    // Only the back end knows it. The previous coupon's would count against this one.
    minimumCouponValue: null,
    subTotal: subtract(sum(cart.subTotal, cart.couponDiscountValue), coupon.couponDiscountValue),
  });

export const removeCoupon: CartEdit = (cart) => ({
  ...setCoupon({ coupon: '', couponDiscountValue: 0, freeShippingCoupon: false })(cart),
  couponPercentage: 0,
});
