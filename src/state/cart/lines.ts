import { difference, times, toCents } from '@/utils/money';
import type { Cart, CartItem, CartProduct } from './CartContext';
import { computeUnitPrice } from './prices';
import { rebaseQuantity, stepSizes } from './steps';

export const lineUnitPrice = ({ price, discount }: Pick<CartItem, 'price' | 'discount'>) => difference(price, discount);

export const lineValue = (line: Pick<CartItem, 'price' | 'discount' | 'quantity'>) =>
  times(lineUnitPrice(line), line.quantity);

/** A removed line may stay in the cart with a quantity of 0. */
export const nonEmptyLines = (cart?: Pick<Cart, 'cartItems'> | null) =>
  cart?.cartItems?.filter(({ quantity }) => quantity > 0) ?? [];

export const temporaryId = (product: { id: string }) => `temp-id-${product.id}`;

type Choice = Pick<CartItem, 'quantity' | 'price' | 'variant'>;

/** A combo's discount comes on top of the computed unit price. Any other is part of that price. */
const comboDiscount = (product: CartProduct, { price, quantity, variant, discount }: CartItem) =>
  toCents(price) === toCents(computeUnitPrice(product, quantity, variant)) ? discount : 0;

/** The line that the back end is expected to return. What `choice` doesn't set stays as it was. */
export const optimisticLine = (product: CartProduct, existing: CartItem | undefined, choice: Choice): CartItem => ({
  __typename: 'CartItem',
  id: temporaryId(product),
  acceptSimilar: false,
  remarks: null,
  // This never enters the cache, and only lacks fields that no view of a line needs.
  product: { wholesale: [], variants: [], ...product, __typename: 'EcommerceProduct' } as CartItem['product'],
  ...existing,
  ...choice,
  discount: existing ? comboDiscount(product, existing) : 0,
});

/** Applies a tap, made on the `previous` line, to the cart's `actual` line. */
export function rebaseLine(
  requested: CartItem,
  previous: CartItem | undefined,
  actual: CartItem | undefined,
): CartItem {
  const { product } = requested;
  const tap = { from: previous?.quantity ?? 0, to: requested.quantity };
  const quantity = rebaseQuantity(actual?.quantity ?? 0, tap, stepSizes(product));
  const isNewVariant = !actual || (previous && previous.variant?.id !== requested.variant?.id);
  const variant = isNewVariant ? requested.variant : actual.variant;
  return optimisticLine(product, actual, { quantity, variant, price: computeUnitPrice(product, quantity, variant) });
}
