type EventKey = 'VOUCHER_ACTIVATED' | 'VOUCHER_CANCELED' | 'CASHBACK_ACTIVATE' | 'CASHBACK_DEACTIVATED';
type Send = (event: EventKey, properties: Record<string, unknown>) => void;

let send: Send = () => {};

/** Analytics is in a higher layer, so its function is passed in at start-up. */
export const setEventSender = (next: Send) => {
  send = next;
};

/** For a hook's `onCompleted`: sends the event before the caller's own callback runs. */
export const withEvent =
  <Data>(
    event: EventKey,
    read: (data: Data) => Record<string, unknown> | null | undefined,
    onCompleted?: (data: Data) => void,
  ) =>
  (data: Data) => {
    const properties = read(data);
    if (properties) send(event, properties);
    onCompleted?.(data);
  };
