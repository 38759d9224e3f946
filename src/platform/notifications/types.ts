export interface PushMessage {
  title?: string;
  body?: string;
  /** What opening the message does: a record of the back end as JSON text. */
  action?: string;
}

export interface Tap {
  action?: string;
  /** Of the notification that the app itself has shown; empty for one that the system has. */
  id: string;
}

type Stop = () => void;

/** Messages from the retailer, and what the device shows of them. Without the retailer's push service nothing happens. */
export interface DeviceNotifications {
  askPermission: () => Promise<void>;
  /** Where the retailer's messages find this device; null for a device that gets none. */
  getToken: () => Promise<string | null>;
  /** The system shows a message by itself while the app is in the background. */
  onArrival: (listener: (message: PushMessage, isShown: boolean) => void) => Stop;
  /** One listener at a time; a tap that finds none, as the one that starts the app, waits for the next. */
  onTap: (listener: (tap: Tap) => void) => Stop;
  show: (message: PushMessage) => Promise<void>;
  clear: () => Promise<void>;
  setBadge: (count: number) => Promise<void>;
}
