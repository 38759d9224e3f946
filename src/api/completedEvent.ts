type EventKey = 'VOUCHER_ACTIVATED' | 'VOUCHER_CANCELED' | 'CASHBACK_ACTIVATE' | 'CASHBACK_DEACTIVATED';
type SendEvent = (event: EventKey, properties: Record<string, unknown>) => void;

let sendEvent: SendEvent = () => {};

/** Sets the function that sends the events. Analytics is in a higher layer, so it passes this in at start-up. */
export const setEventSender = (sender: SendEvent) => {
  sendEvent = sender;
};

/** Returns an `onCompleted` callback that sends the event before it calls the caller's own. */
export const withEvent =
  <Data>(
    event: EventKey,
    getProperties: (data: Data) => Record<string, unknown> | null | undefined,
    onCompleted?: (data: Data) => void,
  ) =>
  (data: Data) => {
    const properties = getProperties(data);
    if (properties) sendEvent(event, properties);
    onCompleted?.(data);
  };
