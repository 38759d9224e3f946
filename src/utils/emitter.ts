/**
 * All app-wide events and their payloads. A payload whose type belongs to a higher layer is added there, by `declare
 * module`.
 */
export interface Events {
  onCartEmpty: void;
  onProductChange: void;
  onChooseStore: void;
  /** The shopper wants to go on with a cart whose announced changes they haven't confirmed yet. */
  onUnconfirmedChanges: void;
  /** The session ended during something that the shopper did. */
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

/** Events between features that don't import each other. */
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
  /** Without a `listener`, removes all listeners of this event. */
  off<Event extends Name>(name: Event, listener?: Listener<Event>) {
    listeners.set(name, listener ? listenersOf(name).filter((known) => known !== listener) : []);
  },
  emit<Event extends Name>(name: Event, ...[payload]: Events[Event] extends void ? [] : [Events[Event]]) {
    listenersOf(name).forEach((listener) => listener(payload as Events[Event]));
  },
};
