type EventKey = 'VOUCHER_ACTIVATED' | 'VOUCHER_CANCELED' | 'CASHBACK_ACTIVATE' | 'CASHBACK_DEACTIVATED';
type Send = (event: EventKey, properties: Record<string, unknown>) => void;

let send: Send = () => {};

/** Analytics stands on a floor above the operations, so its function is handed in at start. */
export const sendEventsBy = (next: Send) => {
  send = next;
};

/** For a hook's `onCompleted`: the event of what was done goes out before the hook's caller hears of it. */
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
