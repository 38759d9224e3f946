import { createContext, useContext, useSyncExternalStore } from 'react';
import type { CartQuery, SaveCartDeliveryTypeMutation } from '@/api/types.generated';
import { currentCart, onCartChange, type OpenCart } from './openCart';

export type Cart = NonNullable<CartQuery['cart']>;
export type CartItem = NonNullable<Cart['cartItems']>[number];
export type Variant = NonNullable<CartItem['variant']>;

/** A product as a list, a carousel, a combo or a line of the cart knows it. */
export type CartProduct = Pick<CartItem['product'], 'id' | 'price' | 'priceWithDiscount'> &
  Partial<Omit<CartItem['product'], '__typename'>> & {
    expirationDate?: string | null;
    /** For an item of a combo: how much of it belongs to the combo, and in which variant. */
    priorityQuantity?: number | null;
    priorityVariant?: Variant | null;
  };

/** Callers may give these, but they aren't used: the cart's count and total are worked out from its lines. */
interface Differences {
  quantDiff?: number;
  valueDiff?: number;
}

export interface CartItemChange extends Differences {
  product: CartProduct;
  /** The line's new quantity: units, or the weight of what is weighed. */
  quantity: number;
  variant?: CartItem['variant'];
  /** Not used either: the line is found by its product, and keeps its other values. */
  cartItemId?: string;
  acceptSimilar?: boolean;
  remarks?: string | null;
  /** In place of the product's own price. */
  _price?: number;
}

/** Those that don't reject tell the shopper of a failure themselves. */
export interface CartActions {
  /** For a stepper. Takes the line as it will be; of several quick changes only the last is sent. */
  handleUpdateCartItem: (line: CartItem) => void;
  /** Rejects when it fails; false when the session ended meanwhile. */
  addItemToCart: (change: CartItemChange) => Promise<boolean>;
  removeCartItem: (removal: { cartItemId: string } & Differences) => Promise<void>;
  removeCartItemByProductId: (productId: string) => Promise<void>;
  emptyCart: () => void;
  onToggleSimilar: (line: { cartItemId: string }) => void;
  onSetItemRemarks: (line: { cartItemId: string; remarks: string }) => void;
  /** Applies the coupon of that code; without one, removes the cart's coupon. Rejects with the back end's error. */
  onCartCouponChanged: (coupon?: string) => Promise<void>;
  /** Waits until no change is on its way. False when one failed. */
  quantitiesLanded: () => Promise<boolean>;
  refetchCart: () => Promise<Cart | undefined>;
}

export interface CartContextValue extends CartActions {
  /** Absent before the first answer, and while there's no cart to ask for. */
  cartData?: Cart | null;
  /** It was asked for and can't be had. */
  hasCartFailed: boolean;
  /** Rejects with a message for the shopper. */
  saveCartDeliveryType: () => Promise<SaveCartDeliveryTypeMutation | undefined>;
  loadingSaveDeliveryType: boolean;
  isCartLoading: boolean;
  hasProductsInCart: boolean;
  /** Lines that hold the place of the cart's own while it loads. */
  templateList: { id: string }[];
}

/** Content of the shared sheet stands outside the provider: it finds an empty record, not a failure. */
export const CartContext = createContext({} as CartContextValue);
export const CartActionsContext = createContext({} as CartActions);

/** Redraws at every tap on any stepper: not for what stands in a list. */
export const useCart = () => useContext(CartContext);

/** The operations alone: a change of the cart redraws nothing. */
export const useCartActions = () => useContext(CartActionsContext);

/** Redraws when what is read of the cart on the screen has changed. */
export const useOpenCart = <Value>(read: (cart: OpenCart) => Value) =>
  useSyncExternalStore(onCartChange, () => {
    const cart = currentCart();
    return cart && read(cart);
  });

/** Redraws only when this product's line changes. */
export function useCartLine(productId: string | undefined) {
  const line = useOpenCart((cart) => cart.lineOf(productId ?? ''));
  return line?.quantity ? line : undefined;
}

/** Also before the first answer: then it's the copy that the last run saved. */
export const useShownCart = () => useOpenCart(({ shown }) => shown);
