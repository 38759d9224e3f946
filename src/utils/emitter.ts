/** Every notice with what it carries. One whose payload is of a higher floor is added there, by `declare module`. */
export interface Events {
  onCartEmpty: void;
  onProductChange: void;
  onChooseStore: void;
  /** The shopper wants to go on with a cart whose announced changes still wait for her word. */
  onUnconfirmedChanges: void;
  /** Something that the shopper did has met the end of her session. */
  onSessionEnd: void;
  /** The shopper came back without a login to a screen that needs one. */
  onLoginDeclined: void;
  onScroll: void;
  longPressActivated: void;
  longPressDeactivated: void;
}

type Name = keyof Events;
type Listener<Event extends Name> = (payload: Events[Event]) => void;

export const AppEvents = {
  onCreateAddress: 'onCreateAddress',
  onCartEmpty: 'onCartEmpty',
  onProductChange: 'onProductChange',
  onChooseStore: 'onChooseStore',
} as const;

const listeners = new Map<Name, Listener<never>[]>();
const listenersOf = <Event extends Name>(name: Event) => (listeners.get(name) ?? []) as Listener<Event>[];

/** Notices between features that don't know each other. */
export const Emitter = {
  on<Event extends Name>(name: Event, listener: Listener<Event>) {
    listeners.set(name, [...listenersOf(name), listener]);
  },
  once<Event extends Name>(name: Event, listener: Listener<Event>) {
    const first: Listener<Event> = (payload) => {
      Emitter.off(name, first);
      listener(payload);
    };
    Emitter.on(name, first);
  },
  /** Without a listener every listener of the name goes. */
  off<Event extends Name>(name: Event, listener?: Listener<Event>) {
    listeners.set(name, listener ? listenersOf(name).filter((known) => known !== listener) : []);
  },
  emit<Event extends Name>(name: Event, ...[payload]: Events[Event] extends void ? [] : [Events[Event]]) {
    listenersOf(name).forEach((listener) => listener(payload as Events[Event]));
  },
};
