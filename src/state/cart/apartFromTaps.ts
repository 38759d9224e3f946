import { cartStore } from './cartStore';

/**
 * For changes that put many products into the cart: it waits for earlier taps, and later ones wait for it and for the
 * cart that comes of it. Sent at the same time, a tap could undo a part of such a change, or be mistaken for it when its
 * answer got lost.
 */
export function apartFromTaps(change: () => Promise<unknown>) {
  cartStore.becomesUnknown();
  return cartStore.change({
    send: async () => {
      await change().finally(cartStore.becomesUnknown);
      return undefined;
    },
  });
}
