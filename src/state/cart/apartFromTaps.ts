import { cartStore } from './cartStore';

/**
 * For changes that put many products into the cart: it waits for earlier taps, and later ones wait for it. Sent at the
 * same time, a tap could undo a part of such a change, or be mistaken for it when its answer got lost.
 */
export const apartFromTaps = (change: () => Promise<unknown>) =>
  cartStore.change({ send: () => change().then(() => undefined) });
