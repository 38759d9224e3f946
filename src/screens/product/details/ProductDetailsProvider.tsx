import type { ReactNode } from 'react';
import type { ProductDetailsQuery } from '@/api/types.generated';
import { useProductCartItem } from '@/state/cart/useProductCartItem';
import { requiredContext } from '@/utils/requiredContext';

export type DetailedProduct = NonNullable<ProductDetailsQuery['ecommerceProduct']>;

export const [ProductDetailsContext, useProductDetails] = requiredContext<
  ReturnType<typeof useProductCartItem> & { product: DetailedProduct }
>('ProductDetailsProvider');

/** The page's product with its line in the cart. */
export function ProductDetailsProvider({ product, children }: { product: DetailedProduct; children: ReactNode }) {
  const binding = useProductCartItem(product);
  return <ProductDetailsContext value={{ ...binding, product }}>{children}</ProductDetailsContext>;
}
