export interface PushMessage {
  title?: string;
  body?: string;
  /** The back end's action, as JSON, that opening the message carries out. */
  action?: string;
}

export interface Tap {
  action?: string;
  /** The id of a notification that the app itself has shown; empty for one that the system has. */
  id: string;
}

type Unsubscribe = () => void;

/**
 * Push messages from the retailer, and the device's notifications for them. Without the retailer's push service nothing
 * happens.
 */
export interface DeviceNotifications {
  requestPermission: () => Promise<void>;
  /** The device's push token; null if it can't get messages. */
  getToken: () => Promise<string | null>;
  /** `isShown` is true if the system has shown the message by itself, as it does while the app is in the background. */
  onArrival: (listener: (message: PushMessage, isShown: boolean) => void) => Unsubscribe;
  /**
   * There's one listener at a time. A tap without a listener, such as the one that starts the app, waits for the next.
   */
  onTap: (listener: (tap: Tap) => void) => Unsubscribe;
  show: (message: PushMessage) => Promise<void>;
  clear: () => Promise<void>;
  setBadge: (count: number) => Promise<void>;
}
