export type SnackBarKind = 'success' | 'warning' | 'danger' | 'info';

export interface SnackBar {
  /** One per caller: its next message replaces the one that's still shown. */
  id: string;
  message: string;
  kind: SnackBarKind;
}

const MAX_SHOWN = 3;
/** In ms: enough to notice the message and to read it. */
const durationOf = ({ message }: SnackBar) => 3000 + message.length * 50;

let snackBars: readonly SnackBar[] = [];
const listeners = new Set<() => void>();
const timers = new Map<string, ReturnType<typeof setTimeout>>();

const change = (next: readonly SnackBar[]) => {
  snackBars = next;
  listeners.forEach((listener) => listener());
};

/** The snack bars that are shown, from anywhere in the app. */
export const snackBarList = {
  get: () => snackBars,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  show(bar: SnackBar) {
    const isUpdate = snackBars.some(({ id }) => id === bar.id);
    change(isUpdate ? snackBars.map((old) => (old.id === bar.id ? bar : old)) : [...snackBars, bar].slice(-MAX_SHOWN));
    clearTimeout(timers.get(bar.id));
    timers.set(
      bar.id,
      setTimeout(() => snackBarList.hide(bar.id), durationOf(bar)),
    );
  },
  hide(id: string) {
    clearTimeout(timers.get(id));
    timers.delete(id);
    change(snackBars.filter((bar) => bar.id !== id));
  },
};
