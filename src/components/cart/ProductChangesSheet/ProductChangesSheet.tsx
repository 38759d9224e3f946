import { useState } from 'react';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { useOnEvent } from '@/hooks/useOnEvent';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import type { ProductChange } from './changes';

const ProductChanges = lazyComponent(async () => (await import('./ProductChanges')).ProductChanges);

interface ProductChangesSheetProps {
  /** The changes of a reorder, instead of the cart's own. Each new list opens the sheet. */
  rebuyChangedCartItems?: readonly ProductChange[] | null;
  /** Runs when the back end has accepted the changes. */
  actionAfterConfirm?: () => void;
  /** Stays closed until the shopper is back in the shop: at the till, it would cover the loyalty card. */
  isWaiting?: boolean;
}

/** Asks the shopper to confirm what the back end is about to change in the cart. */
export function ProductChangesSheet({
  rebuyChangedCartItems,
  actionAfterConfirm,
  isWaiting = false,
}: ProductChangesSheetProps) {
  const { isLoggedIn, favoriteStore } = useConsumer();
  const { cartData, isCartLoading, refetchCart } = useCart();
  const changes = rebuyChangedCartItems ?? (isCartLoading ? undefined : cartData?.changedCartItems);
  // Each store's cart has its own changes. Those of a reorder don't depend on the store, and are confirmed once.
  const storeId = rebuyChangedCartItems ? undefined : favoriteStore?.id;

  const [previous, setPrevious] = useState<{ changes: typeof changes; storeId?: string }>();
  const [sheet, setSheet] = useState<{ changes: readonly ProductChange[]; isOpen: boolean }>();
  if (!isWaiting && (previous?.changes !== changes || previous?.storeId !== storeId)) {
    setPrevious({ changes, storeId });
    if (changes?.length) setSheet({ changes, isOpen: true });
  }
  // Shows the changes again: after a failure, the sheet can be closed without confirming them.
  useOnEvent('onUnconfirmedChanges', () => rebuyChangedCartItems || setPrevious(undefined));
  if (sheet && !isLoggedIn) setSheet(undefined);
  if (!sheet || isWaiting) return null;

  const close = () => setSheet({ ...sheet, isOpen: false });
  const finish = () => {
    close();
    actionAfterConfirm?.();
    if (!rebuyChangedCartItems?.length) void refetchCart();
  };
  return <ProductChanges {...sheet} onClose={close} onConfirmed={finish} />;
}
