import { equal } from '@wry/equality';
import { take } from 'rxjs';
import { CART_QUERY } from '@/api';
import type { CartQuery } from '@/api/types.generated';
import type { OperationResult } from '@/client/operationResult';
import { cache } from '@/client/cache';
import { isUnanswered } from '@/client/errors';
import { sessionEvents } from '@/client/session';
import type { Cart, CartItem } from './CartContext';
import type { CartEdit } from './cartEdits';

type Progress = 'loading' | 'loaded' | 'failed';

export interface Change {
  /** Changes the cart on screen until the response arrives. */
  edit?: CartEdit;
  /**
   * Quantity changes are sent in parallel. Any other change waits for all earlier ones, and all later ones wait for it.
   */
  isQuantity?: boolean;
  /** Resolves with the response's edit, which is applied to the cached cart. */
  send: () => Promise<CartEdit | void>;
}

interface PendingChange extends Change {
  /** Resolves with whether it succeeded. */
  end: Promise<boolean>;
}

/** In ms: by then, another phone may have changed the cart, or ordered what's in it. */
const MAX_AGE = 60 * 1000;

let current: OpenCart | undefined;
const listeners = new Set<() => void>();

/** The cart on screen; undefined without a login or a store. */
export const currentCart = () => current;

export function onCartChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function show(cart: OpenCart | undefined) {
  current = cart;
  listeners.forEach((listener) => listener());
}

/** Used until the first response, so that even then a tap shows at once. */
const unknownCart = {} as Cart;

/**
 * The cart of one shopper at one store, as they see it: the cached cart, which holds only what the back end has
 * confirmed, with pending changes applied on top. Apollo's optimistic layers would be slower and less exact: an early
 * layer hides what a later change has written beneath it.
 *
 * A change belongs to the cart on which it was made. The end of the session closes the cart: changes that are still
 * queued are never sent, and nobody is told. Choosing another store only takes the cart off the screen: its changes are
 * still sent.
 */
class OpenCart {
  /** Like `progress`, but after the first response it stays 'loaded', even if a refresh fails. */
  status: Progress = 'loading';
  /** The progress of the last request. */
  private progress: Progress = 'loading';
  /** The last request got no response. */
  isUnanswered = false;
  optimisticCart?: Cart;
  /** Whether the cached cart is the back end's current one. The copy that the last run saved doesn't count. */
  private isKnown = false;
  /** The announced changes that the shopper has confirmed. Some back ends go on announcing them. */
  private confirmedChanges: readonly object[] = [];
  private fetchedAt = 0;
  private lines = new Map<string, CartItem>();
  private changes: PendingChange[] = [];
  private fetching?: Promise<Cart | undefined>;
  private isOutdated = false;
  private mustReport = false;
  private isClosed = false;
  private stopWatching: () => void;

  constructor(
    readonly storeId: string,
    private request: () => Promise<OperationResult<CartQuery>>,
    private onResult: (response: OperationResult<CartQuery>) => void,
  ) {
    this.stopWatching = cache.watch({ ...this.cartQuery, optimistic: false, callback: () => this.publish() });
    sessionEvents.pipe(take(1)).subscribe(() => {
      this.isClosed = true;
      this.changes = [];
      this.leave();
    });
    show(this);
    this.publish();
  }

  private get cartQuery() {
    return { query: CART_QUERY, variables: { storeId: this.storeId } };
  }

  /** What the back end has confirmed, without pending changes. */
  get confirmed() {
    return cache.readQuery(this.cartQuery)?.cart ?? undefined;
  }

  get isSettled() {
    return this.changes.length === 0;
  }

  /**
   * Whether a chosen quantity can be sent as it is. If not, it's applied as a step to whatever quantity the cart turns
   * out to hold.
   */
  get isCertain() {
    return this.isKnown && this.changes.every(({ isQuantity }) => isQuantity);
  }

  /**
   * Tells an empty cart from one that's still loading. While a combo or a list is being added, it counts as loading: no
   * response has confirmed those products yet.
   */
  get linesStatus(): Progress {
    if (this.changes.some(({ edit }) => !edit)) return 'loading';
    return this.isKnown ? 'loaded' : this.progress;
  }

  /** Returns the same object for as long as the line doesn't change. */
  lineOf(productId: string) {
    return this.lines.get(productId);
  }

  private publish() {
    this.optimisticCart = this.changes.reduce((cart, { edit }) => edit?.(cart ?? unknownCart) ?? cart, this.confirmed);
    this.lines = new Map(this.optimisticCart?.cartItems?.map((line) => [line.product.id, line]));
    if (current === this) show(this);
  }

  /**
   * Fetches the cart; resolves with undefined if that fails. A response is stale if its request left before another
   * call or before a change was confirmed: then it's fetched again.
   */
  refetch() {
    this.mustReport = true;
    return this.refresh();
  }

  /** Like `refetch`, but the shopper isn't told of a failure. */
  refresh() {
    this.isOutdated = true;
    return (this.fetching ??= this.fetchCart());
  }

  private async fetchCart() {
    this.setProgress('loading');
    let response: OperationResult<CartQuery>;
    do {
      this.isOutdated = false;
      response = this.withoutConfirmedChanges(await this.request());
    } while (this.isOutdated && current === this);
    this.fetching = undefined;
    if (this.isClosed || this.isOutdated) return undefined;

    const { data, error } = response;
    this.isUnanswered = isUnanswered(error);
    if (data) {
      cache.writeQuery({ ...this.cartQuery, data });
      this.isKnown = true;
      this.fetchedAt = Date.now();
    }
    this.setProgress(data ? 'loaded' : 'failed');
    if (current === this && (data || this.mustReport)) this.onResult(response);
    this.mustReport = false;
    return data?.cart ?? undefined;
  }

  private withoutConfirmedChanges(response: OperationResult<CartQuery>): OperationResult<CartQuery> {
    const cart = response.data?.cart;
    const isConfirmed = (change: object) => this.confirmedChanges.some((confirmed) => equal(confirmed, change));
    if (cart?.changedCartItems?.length && cart.changedCartItems.every(isConfirmed))
      return { data: { ...response.data, cart: { ...cart, changedCartItems: [] } } };
    // Also after a failed request: the back end may have stopped announcing them, and may announce equal ones later.
    this.confirmedChanges = [];
    return response;
  }

  /** Removes these announced changes from the cart until the back end announces others. */
  confirmChanges(changes: readonly object[]) {
    this.confirmedChanges = changes;
    // The next response may have null in place of an empty list, which would keep the cached one.
    cache.updateQuery(this.cartQuery, (data) =>
      data?.cart ? { cart: { ...data.cart, changedCartItems: [] } } : undefined,
    );
  }

  private setProgress(progress: Progress) {
    this.progress = progress;
    if (this.status !== 'loaded') this.status = progress;
    this.publish();
  }

  /** Fetches the cart unless it's known already. Resolves with whether it's known now. */
  async ensureLoaded() {
    if (!this.isKnown) await (this.fetching ?? this.refetch());
    return this.isKnown;
  }

  refreshIfOld() {
    if (this.isKnown && !this.fetching && Date.now() - this.fetchedAt > MAX_AGE) void this.refresh();
  }

  /**
   * Shows the change at once and sends it in its turn. Rejects on failure; resolves with false if the session has
   * ended.
   */
  change(change: Change): Promise<boolean> {
    const earlier = this.changes.filter(({ isQuantity }) => !(isQuantity && change.isQuantity));
    const done = Promise.all(earlier.map(({ end }) => end))
      .then(() => this.carryOut(change))
      .finally(() => {
        this.changes = this.changes.filter((other) => other !== pending);
        this.publish();
      });
    const pending = { ...change, end: done.then(succeeded, failed) };
    this.changes = [...this.changes, pending];
    this.publish();
    return done;
  }

  private async carryOut({ isQuantity, send }: Change) {
    let edit: CartEdit | void = undefined;
    try {
      if (!this.isClosed) edit = await send();
    } catch (error) {
      if (!this.isClosed) throw error;
    } finally {
      if (!this.isClosed) this.finish(edit, isQuantity);
    }
    return !this.isClosed;
  }

  /** Without an edit, the cart's content is unknown: even a change that failed may have been carried out. */
  private finish(edit: CartEdit | void, isQuantity = false) {
    if (edit) cache.updateQuery(this.cartQuery, (data) => (data?.cart ? { cart: edit(data.cart) } : undefined));
    // Not after a failed quantity change: the shopper then chooses a new quantity, which as a relative step could be
    // one too many.
    else if (!isQuantity) this.isKnown = false;
    // The cart is refetched if there's no edit, and if it's new: then only the back end knows more of it than its
    // products. The back end also keeps one cart for all stores, so if another store's cart is on screen by now, that
    // one is refetched: it may include this change.
    if (edit && this.confirmed?.consumerId && current === this) this.isOutdated = true;
    else void current?.refetch();
  }

  /** Waits for all pending changes. Resolves with whether all have succeeded. */
  async waitForChanges() {
    let haveAllSucceeded = true;
    while (this.changes.length)
      haveAllSucceeded = (await Promise.all(this.changes.map(({ end }) => end))).every(Boolean) && haveAllSucceeded;
    return haveAllSucceeded;
  }

  /** Takes the cart off the screen. */
  leave() {
    this.stopWatching();
    if (current === this) show(undefined);
  }
}

export type { OpenCart };

export const openCart = (...args: ConstructorParameters<typeof OpenCart>) => new OpenCart(...args);

const succeeded = () => true;
const failed = () => false;
