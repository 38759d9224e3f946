/**
 * Holds at most one overlay in module state and tells subscribers when it changes. Showing and
 * hiding swap the current entry through the same function, which also stops the old timer. The
 * callback of the entry that went runs after the swap.
 */
export type OverlayType = 'loading' | 'success' | 'error';

interface OverlayOptions {
  autoHide?: boolean;
  /** In milliseconds. */
  duration?: number;
  /** Runs once, when this overlay is hidden or replaced. */
  callback?: () => void;
}

const isResult = (type: string) => type === 'success' || type === 'error';

let current: { type: OverlayType; callback?: () => void } | null = null;
let timer: ReturnType<typeof setTimeout>;
const listeners = new Set<() => void>();

function replaceCurrent(next: typeof current) {
  const previous = current;
  clearTimeout(timer);
  current = next;
  listeners.forEach((listener) => listener());
  return previous;
}

export const overlay = {
  get: () => current?.type ?? null,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Any type but "success" and "error" shows the loading overlay. */
  show(type: OverlayType | (string & {}), { autoHide = true, duration = 2500, callback }: OverlayOptions = {}) {
    const previous = replaceCurrent({ type: isResult(type) ? type : 'loading', callback });
    if (autoHide) timer = setTimeout(overlay.hide, duration);
    // Comes last, so that a callback which shows another overlay finds this one's timer already
    // set and clears it.
    previous?.callback?.();
  },
  hide() {
    replaceCurrent(null)?.callback?.();
  },
};
