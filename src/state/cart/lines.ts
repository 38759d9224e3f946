import { difference, times } from '@/utils/money';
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

/** The line that the back end is expected to return. What `choice` doesn't set stays as it was. */
export const provisionalLine = (product: CartProduct, held: CartItem | undefined, choice: Choice): CartItem => ({
  __typename: 'CartItem',
  id: temporaryId(product),
  discount: 0,
  acceptSimilar: false,
  remarks: null,
  // This never enters the cache, and only lacks fields that no view of a line needs.
  product: { wholesale: [], variants: [], ...product, __typename: 'EcommerceProduct' } as CartItem['product'],
  ...held,
  ...choice,
});

/** Applies a tap on the line as it was `seen` to the line that the cart really holds. */
export function rebasedLine(wanted: CartItem, seen: CartItem | undefined, held: CartItem | undefined): CartItem {
  const { product } = wanted;
  const tap = { from: seen?.quantity ?? 0, to: wanted.quantity };
  const quantity = rebaseQuantity(held?.quantity ?? 0, tap, stepSizes(product));
  const isNewVariant = !held || (seen && seen.variant?.id !== wanted.variant?.id);
  const variant = isNewVariant ? wanted.variant : held.variant;
  return provisionalLine(product, held, { quantity, variant, price: computeUnitPrice(product, quantity, variant) });
}
