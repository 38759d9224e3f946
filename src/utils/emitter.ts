type Listener = (payload?: any) => void;

/** Notices between features that don't know each other. */
export const AppEvents = {
  onCreateAddress: 'onCreateAddress',
  onCartEmpty: 'onCartEmpty',
  onProductChange: 'onProductChange',
} as const;

const listeners = new Map<string, Listener[]>();

export const Emitter = {
  on(name: string, listener: Listener) {
    listeners.set(name, [...(listeners.get(name) ?? []), listener]);
  },
  once(name: string, listener: Listener) {
    const first: Listener = (payload) => {
      Emitter.off(name, first);
      listener(payload);
    };
    Emitter.on(name, first);
  },
  /** Without a listener every listener of the name goes. */
  off(name: string, listener?: Listener) {
    listeners.set(name, listener ? (listeners.get(name) ?? []).filter((known) => known !== listener) : []);
  },
  emit(name: string, payload?: unknown) {
    listeners.get(name)?.forEach((listener) => listener(payload));
  },
};
