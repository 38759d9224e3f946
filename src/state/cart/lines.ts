import { difference, times } from '@/utils/money';
import type { Cart, CartItem, CartProduct } from './CartContext';
import { computeUnitPrice } from './prices';
import { landOn, stepSizes } from './steps';

export const lineUnitPrice = ({ price, discount }: Pick<CartItem, 'price' | 'discount'>) => difference(price, discount);

export const lineValue = (line: Pick<CartItem, 'price' | 'discount' | 'quantity'>) =>
  times(lineUnitPrice(line), line.quantity);

/** A line that was taken out may linger with a quantity of 0. */
export const heldLines = (cart?: Pick<Cart, 'cartItems'> | null) =>
  cart?.cartItems?.filter(({ quantity }) => quantity > 0) ?? [];

export const temporaryId = (product: { id: string }) => `temp-id-${product.id}`;

type Wish = Pick<CartItem, 'quantity' | 'price' | 'variant'>;

/** The line as the back end is expected to answer it. What the wish doesn't name stays as it was. */
export const provisionalLine = (product: CartProduct, held: CartItem | undefined, wish: Wish): CartItem => ({
  __typename: 'CartItem',
  id: temporaryId(product),
  discount: 0,
  acceptSimilar: false,
  remarks: null,
  // It never enters the cache, and lacks at most what no view of a line needs.
  product: { wholesale: [], variants: [], ...product, __typename: 'EcommerceProduct' } as CartItem['product'],
  ...held,
  ...wish,
});

/** What a tap on the line that was `seen` makes of the line that the cart really holds. */
export function landedLine(wanted: CartItem, seen: CartItem | undefined, held: CartItem | undefined): CartItem {
  const { product } = wanted;
  const tap = { from: seen?.quantity ?? 0, to: wanted.quantity };
  const quantity = landOn(held?.quantity ?? 0, tap, stepSizes(product));
  const isNewVariant = !held || (seen && seen.variant?.id !== wanted.variant?.id);
  const variant = isNewVariant ? wanted.variant : held.variant;
  return provisionalLine(product, held, { quantity, variant, price: computeUnitPrice(product, quantity, variant) });
}
