export type SnackBarKind = 'success' | 'warning' | 'danger' | 'info';

export interface SnackBar {
  /** One for each caller: its next message takes the place of the one that still shows. */
  id: string;
  message: string;
  kind: SnackBarKind;
}

const MOST = 3;
/** Time to notice it and to read it. */
const timeFor = ({ message }: SnackBar) => 3000 + message.length * 50;

let shown: readonly SnackBar[] = [];
const listeners = new Set<() => void>();
const timers = new Map<string, ReturnType<typeof setTimeout>>();

const change = (next: readonly SnackBar[]) => {
  shown = next;
  listeners.forEach((listener) => listener());
};

/** What the shopper is being told, from wherever in the app. */
export const snackBarList = {
  get: () => shown,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  show(bar: SnackBar) {
    const isUpdate = shown.some(({ id }) => id === bar.id);
    change(isUpdate ? shown.map((old) => (old.id === bar.id ? bar : old)) : [...shown, bar].slice(-MOST));
    clearTimeout(timers.get(bar.id));
    timers.set(
      bar.id,
      setTimeout(() => snackBarList.hide(bar.id), timeFor(bar)),
    );
  },
  hide(id: string) {
    clearTimeout(timers.get(id));
    timers.delete(id);
    change(shown.filter((bar) => bar.id !== id));
  },
};
