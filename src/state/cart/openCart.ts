import { take } from 'rxjs';
import { CART_QUERY } from '@/api';
import type { CartQuery } from '@/api/types.generated';
import type { Answer } from '@/client/answers';
import { cache } from '@/client/cache';
import { shopperChanges } from '@/client/session';
import type { Cart, CartItem } from './CartContext';
import type { CartEdit } from './cartEdits';

type Progress = 'awaited' | 'answered' | 'failed';

export interface Change {
  /** What shows until the answer is there. */
  edit?: CartEdit;
  /** Quantities are sent side by side. Any other change waits for all earlier ones, and all later ones wait for it. */
  isQuantity?: boolean;
  /** Resolves with what the answer does to the cart. */
  send: () => Promise<CartEdit | void>;
}

interface Travelling extends Change {
  /** Whether it succeeded. */
  end: Promise<boolean>;
}

let current: OpenCart | undefined;
const listeners = new Set<() => void>();

/** The cart on the screen. Without a login or a store there's none. */
export const currentCart = () => current;

export function onCartChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function show(cart: OpenCart | undefined) {
  current = cart;
  listeners.forEach((listener) => listener());
}

/** Stands in before the cart's first answer, so that a tap shows at once even then. */
const unknownCart = {} as Cart;

/**
 * The cart of one shopper at one store, as she sees it: the cache's, which holds only what the back end has answered,
 * with the changes that are still on their way laid over it. Apollo's optimistic layers would do that slower and not as
 * well: an early layer hides what a later change has landed beneath it.
 *
 * A change belongs to the cart on which it was pressed. The end of the session closes the cart: what still waits is
 * never sent, and nobody is told. Another store only takes it off the screen: what was pressed still goes out.
 */
class OpenCart {
  /** Whether the back end has ever answered. A refresh that fails takes nothing away. */
  status: Progress = 'awaited';
  /** Of the last question. */
  private progress: Progress = 'awaited';
  shown?: Cart;
  /** Whether the cache holds what the back end does. The copy that the last run saved is no answer. */
  private isKnown = false;
  private lines = new Map<string, CartItem>();
  private changes: Travelling[] = [];
  private question?: Promise<Cart | undefined>;
  private isOutdated = false;
  private isClosed = false;
  private stopWatching: () => void;

  constructor(
    readonly storeId: string,
    private request: () => Promise<Answer<CartQuery>>,
    private onAnswer: (answer: Answer<CartQuery>) => void,
  ) {
    this.stopWatching = cache.watch({ ...this.saved, optimistic: false, callback: () => this.publish() });
    shopperChanges.pipe(take(1)).subscribe(() => {
      this.isClosed = true;
      this.changes = [];
      this.leave();
    });
    show(this);
    this.publish();
  }

  private get saved() {
    return { query: CART_QUERY, variables: { storeId: this.storeId } };
  }

  /** Without the changes that are on their way. */
  get answered() {
    return cache.readQuery(this.saved)?.cart ?? undefined;
  }

  get isSettled() {
    return this.changes.length === 0;
  }

  /** Whether a quantity that is chosen now means what it says. Else it's only a step on what the cart holds by then. */
  get isCertain() {
    return this.isKnown && this.changes.every(({ isQuantity }) => isQuantity);
  }

  /** What it means that it shows no products. Something may just have been put in of which no answer has told yet. */
  get emptiness(): Progress {
    if (this.changes.some(({ edit }) => !edit)) return 'awaited';
    return this.isKnown ? 'answered' : this.progress;
  }

  /** The same object for as long as the line stays as it is. */
  lineOf(productId: string) {
    return this.lines.get(productId);
  }

  private publish() {
    this.shown = this.changes.reduce((cart, { edit }) => edit?.(cart ?? unknownCart) ?? cart, this.answered);
    this.lines = new Map(this.shown?.cartItems?.map((line) => [line.product.id, line]));
    if (current === this) show(this);
  }

  /**
   * Gives what the back end holds from now on, or nothing if that can't be had. An answer that left before somebody
   * asked again, or before a change has landed, is an old one: it's asked for once more.
   */
  ask() {
    this.isOutdated = true;
    return (this.question ??= this.takeAnswer());
  }

  private async takeAnswer() {
    this.note('awaited');
    let answer: Answer<CartQuery>;
    do {
      this.isOutdated = false;
      answer = await this.request();
    } while (this.isOutdated && current === this);
    this.question = undefined;
    if (this.isClosed || this.isOutdated) return undefined;

    const { data } = answer;
    if (data) cache.writeQuery({ ...this.saved, data });
    this.isKnown ||= Boolean(data);
    this.note(data ? 'answered' : 'failed');
    if (current === this) this.onAnswer(answer);
    return data?.cart ?? undefined;
  }

  private note(progress: Progress) {
    this.progress = progress;
    if (this.status !== 'answered') this.status = progress;
    this.publish();
  }

  /** Whether the back end has said what the cart holds, or says so now. */
  async becomesKnown() {
    if (!this.isKnown) await (this.question ?? this.ask());
    return this.isKnown;
  }

  /** Shows the change at once and sends it in its turn. Rejects when it fails; false when its session has ended. */
  change(change: Change): Promise<boolean> {
    const earlier = this.changes.filter(({ isQuantity }) => !(isQuantity && change.isQuantity));
    const done = Promise.all(earlier.map(({ end }) => end))
      .then(() => this.carryOut(change))
      .finally(() => {
        this.changes = this.changes.filter((other) => other !== travelling);
        this.publish();
      });
    const travelling = { ...change, end: done.then(succeeded, failed) };
    this.changes = [...this.changes, travelling];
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
      if (!this.isClosed) this.land(edit, isQuantity);
    }
    return !this.isClosed;
  }

  /** Without an edit nobody knows what has become of the cart: a change that failed may have been made all the same. */
  private land(edit: CartEdit | void, isQuantity = false) {
    if (edit) cache.updateQuery(this.saved, (data) => (data?.cart ? { cart: edit(data.cart) } : undefined));
    // After a quantity that failed she chooses one anew: another step could be one too many.
    else if (!isQuantity) this.isKnown = false;
    // Of a cart that has just begun, only the back end knows more than the products. And it has one cart for all stores:
    // the one that shows by now may hold this change too.
    if (edit && this.answered?.consumerId && current === this) this.isOutdated = true;
    else void current?.ask();
  }

  /** Waits until no change is on its way, and tells whether all succeeded. */
  async landed() {
    let isWhole = true;
    while (this.changes.length)
      isWhole = (await Promise.all(this.changes.map(({ end }) => end))).every(Boolean) && isWhole;
    return isWhole;
  }

  /** Takes it off the screen. */
  leave() {
    this.stopWatching();
    if (current === this) show(undefined);
  }
}

export type { OpenCart };

export const openCart = (...given: ConstructorParameters<typeof OpenCart>) => new OpenCart(...given);

const succeeded = () => true;
const failed = () => false;
