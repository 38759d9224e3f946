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
  /** A change by the shopper failed, because the session has ended. */
  onSessionEnd: void;
  /** The shopper came back without a login to a screen that needs one. */
  onLoginDeclined: void;
  onScroll: void;
  longPressActivated: void;
  longPressDeactivated: void;
}

type EventName = keyof Events;
type Listener<Event extends EventName> = (payload: Events[Event]) => void;

export const AppEvents = {
  onCreateAddress: 'onCreateAddress',
  onCartEmpty: 'onCartEmpty',
  onProductChange: 'onProductChange',
  onChooseStore: 'onChooseStore',
} as const;

const listeners = new Map<EventName, Listener<never>[]>();
const listenersOf = <Event extends EventName>(name: Event) => (listeners.get(name) ?? []) as Listener<Event>[];

/** Events between features that don't import each other. */
export const Emitter = {
  on<Event extends EventName>(name: Event, listener: Listener<Event>) {
    listeners.set(name, [...listenersOf(name), listener]);
  },
  once<Event extends EventName>(name: Event, listener: Listener<Event>) {
    const onFirst: Listener<Event> = (payload) => {
      Emitter.off(name, onFirst);
      listener(payload);
    };
    Emitter.on(name, onFirst);
  },
  /** Without a `listener`, removes all listeners of this event. */
  off<Event extends EventName>(name: Event, listener?: Listener<Event>) {
    listeners.set(name, listener ? listenersOf(name).filter((registered) => registered !== listener) : []);
  },
  emit<Event extends EventName>(name: Event, ...[payload]: Events[Event] extends void ? [] : [Events[Event]]) {
    listenersOf(name).forEach((listener) => listener(payload as Events[Event]));
  },
};
