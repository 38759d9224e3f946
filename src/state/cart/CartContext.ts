import { createContext, useContext, useSyncExternalStore } from 'react';
import type { CartQuery, SaveCartDeliveryTypeMutation } from '@/api/types.generated';
import { currentCart, onCartChange, type OpenCart } from './openCart';

export type Cart = NonNullable<CartQuery['cart']>;
export type CartItem = NonNullable<Cart['cartItems']>[number];
export type Variant = NonNullable<CartItem['variant']>;

/** A product from a list, a carousel, a combo or a cart line, which only have its id and prices in common. */
export type CartProduct = Pick<CartItem['product'], 'id' | 'price' | 'priceWithDiscount'> &
  Partial<Omit<CartItem['product'], '__typename'>> & {
    expirationDate?: string | null;
    /** For an item of a combo: its quantity in the combo, and its variant there. */
    priorityQuantity?: number | null;
    priorityVariant?: Variant | null;
  };

/** Accepted but ignored: the cart's count and total are computed from its lines. */
interface Differences {
  quantDiff?: number;
  valueDiff?: number;
}

export interface CartItemChange extends Differences {
  product: CartProduct;
  /** The line's new quantity: units, or the weight of a product sold by weight. */
  quantity: number;
  variant?: CartItem['variant'];
  /** Ignored too: the line is found by its product, and keeps its other values. */
  cartItemId?: string;
  acceptSimilar?: boolean;
  remarks?: string | null;
  /** Overrides the product's own price. */
  _price?: number;
}

/** Actions that don't reject show their failures to the shopper themselves. */
export interface CartActions {
  /** For a stepper: takes the line with its new values. Of several quick changes only the last is sent. */
  handleUpdateCartItem: (line: CartItem) => void;
  /** Rejects on failure; resolves with false if the session has ended meanwhile. */
  addItemToCart: (change: CartItemChange) => Promise<boolean>;
  removeCartItem: (removal: { cartItemId: string } & Differences) => Promise<void>;
  removeCartItemByProductId: (productId: string) => Promise<void>;
  emptyCart: () => void;
  onToggleSimilar: (line: { cartItemId: string }) => void;
  onSetItemRemarks: (line: { cartItemId: string; remarks: string }) => void;
  /**
   * Applies the coupon with this code or, without a code, removes the cart's coupon. Rejects with the back end's error.
   */
  onCartCouponChanged: (coupon?: string) => Promise<void>;
  /** Waits for all pending changes. Resolves with false if one has failed. */
  waitForChanges: () => Promise<boolean>;
  refetchCart: () => Promise<Cart | undefined>;
}

export interface CartContextValue extends CartActions {
  /** Undefined until the first response, and for a guest or without a store. */
  cartData?: Cart | null;
  /** The cart couldn't be fetched, and there's no earlier response to show. */
  hasCartFailed: boolean;
  /** Rejects with a message for the shopper. */
  saveCartDeliveryType: () => Promise<SaveCartDeliveryTypeMutation | undefined>;
  loadingSaveDeliveryType: boolean;
  isCartLoading: boolean;
  hasProductsInCart: boolean;
  /** Placeholders for the cart's lines while it loads. */
  templateList: { id: string }[];
}

/** The default is an empty object, because content of the shared sheet renders outside the provider. */
export const CartContext = createContext({} as CartContextValue);
export const CartActionsContext = createContext({} as CartActions);

/** Re-renders at every tap on any stepper: not for items of a list. */
export const useCart = () => useContext(CartContext);

/** Only the actions: changes to the cart don't cause a re-render. */
export const useCartActions = () => useContext(CartActionsContext);

/** Reads a value from the current cart, and re-renders only when that value changes. */
export const useCurrentCart = <Value>(read: (cart: OpenCart) => Value) =>
  useSyncExternalStore(onCartChange, () => {
    const cart = currentCart();
    return cart && read(cart);
  });

/** Re-renders only when this product's line changes. */
export function useCartLine(productId: string | undefined) {
  const line = useCurrentCart((cart) => cart.lineOf(productId ?? ''));
  return line?.quantity ? line : undefined;
}

/** The cart with its pending changes. Until the first response, it's the copy that the last run saved. */
export const useOptimisticCart = () => useCurrentCart(({ optimisticCart }) => optimisticCart);
