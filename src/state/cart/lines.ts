import type { Cart, CartItem, CartProduct } from './CartContext';
import { difference, times } from './money';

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
