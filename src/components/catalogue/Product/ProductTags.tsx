import { Tag } from '@/components/Tag/Tag';
import type { CartProduct } from '@/state/cart/CartContext';

/** The discount and what the package holds, where the product tells them. */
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
