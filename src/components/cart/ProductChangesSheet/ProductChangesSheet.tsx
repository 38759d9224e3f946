import { useState } from 'react';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { useOnEvent } from '@/hooks/useOnEvent';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import type { ProductChange } from './changes';

const ProductChanges = deferredPart(async () => (await import('./ProductChanges')).ProductChanges);

interface ProductChangesSheetProps {
  /** Those of an order that is bought again, in place of the cart's own. Each new list opens the sheet. */
  rebuyChangedCartItems?: readonly ProductChange[] | null;
  /** Runs once the server has taken the changes. */
  actionAfterConfirm?: () => void;
}

/** Has the shopper agree to what the server is about to change in the cart. */
export function ProductChangesSheet({ rebuyChangedCartItems, actionAfterConfirm }: ProductChangesSheetProps) {
  const { isLoggedIn, favoriteStore } = useConsumer();
  const { cartData, isCartLoading, refetchCart } = useCart();
  const changes = rebuyChangedCartItems ?? (isCartLoading ? undefined : cartData?.changedCartItems);
  // Another store's cart has changes of its own; those of an order stay the same, and are confirmed once.
  const storeId = rebuyChangedCartItems ? undefined : favoriteStore?.id;

  const [seen, setSeen] = useState<{ changes: typeof changes; storeId?: string }>();
  const [shown, setShown] = useState<{ changes: readonly ProductChange[]; isOpen: boolean }>();
  if (seen?.changes !== changes || seen?.storeId !== storeId) {
    setSeen({ changes, storeId });
    if (changes?.length) setShown({ changes, isOpen: true });
  }
  // Shows the changes again: the sheet could be closed without confirming them, after a failure.
  useOnEvent('onUnconfirmedChanges', () => rebuyChangedCartItems || setSeen(undefined));
  if (shown && !isLoggedIn) setShown(undefined);
  if (!shown) return null;

  const close = () => setShown({ ...shown, isOpen: false });
  const finish = () => {
    close();
    actionAfterConfirm?.();
    if (!rebuyChangedCartItems?.length) void refetchCart();
  };
  return <ProductChanges {...shown} onClose={close} onConfirmed={finish} />;
}
