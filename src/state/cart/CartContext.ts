import { createContext, useContext } from 'react';
import type { CartQuery, SaveCartDeliveryTypeMutation } from '@/api/types.generated';

export type Cart = NonNullable<CartQuery['cart']>;
export type CartItem = NonNullable<Cart['cartItems']>[number];
type Product = NonNullable<CartItem['product']>;

export interface CartItemChange {
  /** As the product card knows it. */
  product: Pick<Product, 'id' | 'price' | 'priceWithDiscount'> & Partial<Product>;
  /** The line's new one: units, or the weight of what is weighed. */
  quantity: number;
  variant?: CartItem['variant'];
  /** A temporary one for a new line. */
  cartItemId: string;
  /** By how much the cart's item count changes. */
  quantDiff: number;
  /** By how much the cart's total changes, in reais. */
  valueDiff: number;
  acceptSimilar: boolean;
  remarks?: string | null;
  /** Goes before the product's prices. */
  _price?: number;
}

export interface CartContextValue {
  /** Absent before the first answer, and while there's no cart to ask for. */
  cartData?: Cart | null;
  addItemToCart: (change: CartItemChange) => Promise<void>;
  removeCartItem: (removal: Pick<CartItemChange, 'cartItemId' | 'quantDiff' | 'valueDiff'>) => Promise<void>;
  emptyCart: () => void;
  onToggleSimilar: (line: { cartItemId: string }) => void;
  onSetItemRemarks: (line: { cartItemId: string; remarks: string }) => void;
  /** Applies the coupon of that code; without one, removes the cart's coupon. */
  onCartCouponChanged: (coupon?: string) => Promise<void>;
  saveCartDeliveryType: () => Promise<SaveCartDeliveryTypeMutation | undefined>;
  loadingSaveDeliveryType: boolean;
  isCartLoading: boolean;
  hasProductsInCart: boolean;
  /** Lines that hold the place of the cart's own while it loads. */
  templateList: { id: string }[];
  refetchCart: () => Promise<Cart | undefined>;
  removeCartItemByProductId: (productId: string) => Promise<void>;
}

/** Content of the shared sheet stands outside the provider: it finds an empty record, not a failure. */
export const CartContext = createContext({} as CartContextValue);

export const useCart = () => useContext(CartContext);
