import { useCart } from '@/state/cart/CartContext';

/** The space at a page's end: more while the floating bar would cover the last row. */
export const useRoomForBar = () => 32 + (useCart().hasProductsInCart ? 40 : 0);
