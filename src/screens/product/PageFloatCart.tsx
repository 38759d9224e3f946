import { FloatCart } from '@/components/cart/FloatCart/FloatCart';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { useCart } from '@/state/cart/CartContext';

/** The floating cart on a screen that scrolls beneath the home indicator. */
export const PageFloatCart = () => <FloatCart distanceToBottom={10} />;

/** Returns the padding at the end of such a screen: more while the floating cart would cover the last row. */
export const usePageEndPadding = () => useUncoveredInsets().bottom + 32 + (useCart().hasProductsInCart ? 40 : 0);
