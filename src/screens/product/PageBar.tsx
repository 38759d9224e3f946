import { FloatCart } from '@/components/cart/FloatCart/FloatCart';
import { useOpenEdges } from '@/components/SafeAreaView/useOpenEdges';
import { useCart } from '@/state/cart/CartContext';

/** The floating cart of a page that scrolls on beneath the phone's home bar. */
export const PageBar = () => <FloatCart distanceToBottom={10} />;

/** The space at such a page's end: more while the bar would cover the last row. */
export const useRoomForBar = () => useOpenEdges().bottom + 32 + (useCart().hasProductsInCart ? 40 : 0);
