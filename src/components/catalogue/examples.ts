/*
 * Sample cart products that differ in their pricing data: a discount, a wholesale tier, and
 * variants with a percentage.
 */
import type { CartProduct, Variant } from '@/state/cart/CartContext';

/* For stories. */

const variant = (name: string, percentage: number): Variant => ({
  __typename: 'ProductVariant',
  id: name,
  name,
  percentage,
  default: percentage === 100,
});

/**
 * The prices agree with the discount: 24.90 less 20% is 19.92.
 */
export const coffee: CartProduct = {
  id: 'coffee',
  name: 'Café torrado e moído 500 g',
  price: 24.9,
  priceWithDiscount: 19.92,
  discount: 20,
};

export const milk: CartProduct = {
  id: 'milk',
  name: 'Leite integral 1 L',
  price: 5.49,
  priceWithDiscount: 0,
  wholesale: [{ __typename: 'ProductWholesale', minimunQuantity: 6, price: 4.99 }],
};

/**
 * The variants' ids are Inteira and Metade, taken from their names; only the first, at 100, is the
 * default.
 */
export const pie: CartProduct = {
  id: 'pie',
  name: 'Torta de frango da casa',
  price: 49.99,
  priceWithDiscount: 0,
  variants: [variant('Inteira', 100), variant('Metade', 50)],
};
