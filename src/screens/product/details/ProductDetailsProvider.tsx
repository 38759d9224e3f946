/*
 * Joins the loaded product, its cart line and its prices in one context, from which the parts of
 * the product's page read.
 */
import type { ReactNode } from 'react';
import type { ProductDetailsQuery } from '@/api/types.generated';
import { useProductPrices } from '@/state/cart/prices';
import { useProductCartItem } from '@/state/cart/useProductCartItem';
import { requiredContext } from '@/utils/requiredContext';

/**
 * The query's product without null: the provider can be rendered only after loading.
 */
export type DetailedProduct = NonNullable<ProductDetailsQuery['ecommerceProduct']>;

export const [ProductDetailsContext, useProductDetails] = requiredContext<
  ReturnType<typeof useProductCartItem> & {
    product: DetailedProduct;
    productPrices: ReturnType<typeof useProductPrices>;
  }
>('ProductDetailsProvider');

/** The screen's product with its line in the cart. */
export function ProductDetailsProvider({ product, children }: { product: DetailedProduct; children: ReactNode }) {
  // Comes before the prices, which are calculated from it. It also carries the chosen variant and
  // the functions that change variant and quantity.
  const binding = useProductCartItem(product);
  const productPrices = useProductPrices(product, binding);
  return <ProductDetailsContext value={{ ...binding, product, productPrices }}>{children}</ProductDetailsContext>;
}
