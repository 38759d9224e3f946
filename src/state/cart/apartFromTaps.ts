import { cartStore } from './cartStore';

/**
 * For changes that put many products into the cart: earlier taps land first, later ones wait. Beside it, a tap's
 * quantity would take its share away again, or be taken for it where its answer gets lost.
 */
export const apartFromTaps = (change: () => Promise<unknown>) =>
  cartStore.change({ send: () => change().then(() => undefined) });
