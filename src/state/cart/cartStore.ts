import { firstValueFrom, Subject } from 'rxjs';
import { CART_QUERY } from '@/api';
import { cache } from '@/client/cache';
import type { Cart, CartItem } from './CartContext';
import type { CartEdit } from './cartEdits';

/*
 * The cart as the shopper sees it: the cache's, which holds only what the back end has answered, with the changes that
 * are still on their way laid over it. Apollo's optimistic layers would do that slower and not as well: an early
 * layer hides what a later change has landed beneath it.
 */

export interface Change {
  /** What shows until the answer is there. */
  edit?: CartEdit;
  /** Quantities are sent side by side. Any other change waits for all earlier ones, and all later ones wait for it. */
  isQuantity?: boolean;
  /** Resolves with what the answer does to the cart. */
  send: () => Promise<CartEdit | undefined>;
}

interface Travelling extends Change {
  /** Whether it succeeded. */
  end: Promise<boolean>;
}

let storeId: string | undefined;
let answered: Cart | undefined;
let isKnown = false;
/** Emits when a request for the cart has ended. */
const outcomes = new Subject<void>();
let changes: Travelling[] = [];
let shown: Cart | undefined;
let lines = new Map<string, CartItem>();
const listeners = new Set<() => void>();

/** Stands in before the cart's first answer, so that a tap shows at once even then. */
const unknownCart = {} as Cart;

function publish() {
  shown = changes.reduce((cart, { edit }) => edit?.(cart ?? unknownCart) ?? cart, answered);
  lines = new Map(shown?.cartItems?.map((line) => [line.product.id, line]));
  listeners.forEach((listener) => listener());
}

const cartOf = (storeId: string) => ({ query: cache.transformDocument(CART_QUERY), variables: { storeId } });

export const cartStore = {
  shown: () => shown,
  /** Without the changes that are on their way. */
  answered: () => answered,
  isSettled: () => changes.length === 0,
  /** Whether the back end has said what the cart holds. The copy that the last run saved is no answer. */
  isKnown: () => isKnown,
  /** Until the cart has been asked for again, a tap is a step on whatever it holds by then. */
  becomesUnknown: () => void (isKnown = false),
  /** Whether it's known once the request that is under way has ended. */
  async becomesKnown() {
    if (!isKnown) await firstValueFrom(outcomes);
    return isKnown;
  },
  /** Notes how a request for the cart has ended. A refresh that fails doesn't take away what is known. */
  noteOutcome(hasAnswer: boolean) {
    isKnown ||= hasAnswer;
    outcomes.next();
  },
  /** The same object for as long as the line stays as it is. */
  lineOf: (productId: string) => lines.get(productId),

  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  /** The one watch of the cache for all cards. Returns the function that ends it. */
  follow(id: string) {
    storeId = id;
    const stop = cache.watch<{ cart: Cart | null }>({
      ...cartOf(id),
      optimistic: true,
      immediate: true,
      callback: (diff) => {
        answered = (diff.complete && diff.result.cart) || undefined;
        publish();
      },
    });
    return () => {
      stop();
      storeId = answered = undefined;
      changes = [];
      isKnown = false;
      outcomes.next();
      publish();
    };
  },

  /** Shows the change at once and sends it in its turn. Rejects when it fails, after taking it back. */
  change(change: Change): Promise<void> {
    const target = storeId;
    const earlier = changes.filter(({ isQuantity }) => !(isQuantity && change.isQuantity));
    const done = Promise.all(earlier.map(({ end }) => end))
      .then(change.send)
      .then((edit) => {
        if (!edit || !target) return;
        cache.updateQuery<{ cart: Cart | null }>(cartOf(target), (data) =>
          data?.cart ? { cart: edit(data.cart) } : undefined,
        );
      })
      .finally(() => {
        changes = changes.filter((other) => other !== travelling);
        publish();
      });
    const travelling = { ...change, end: done.then(succeeded, failed) };
    changes = [...changes, travelling];
    publish();
    return done;
  },

  /** Waits until no change is on its way, and tells whether all succeeded. */
  async landed() {
    let isWhole = true;
    while (changes.length) isWhole = (await Promise.all(changes.map(({ end }) => end))).every(Boolean) && isWhole;
    return isWhole;
  },
};

const succeeded = () => true;
const failed = () => false;
