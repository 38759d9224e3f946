import { Tag } from '@/components/Tag/Tag';
import type { CartProduct } from '@/state/cart/CartContext';

/** The tags for the discount and the contents of the package, if the product has them. */
export const ProductTags = ({ product, size }: { product: CartProduct; size: 'xs' | 'sm' }) => (
  <>
    {(product.discount ?? 0) > 0 && <Tag size={size} variant="secondary">{`${product.discount}%`}</Tag>}
    {product.quantityDescription ? (
      <Tag size={size} numberOfLines={1} maxWidth="100%">
        {product.quantityDescription}
      </Tag>
    ) : null}
  </>
);
