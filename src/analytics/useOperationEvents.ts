import { useEffect, useEffectEvent } from 'react';
import { sendEventsBy } from '@/api/completedEvent';
import { EEventName } from './events';
import { useMixPanel } from './useMixPanel';

/** Lets the operations that report what was done do so, in the name of the shopper. Used once, inside the consumer's provider. */
export function useOperationEvents() {
  const { sendEventToMixPanel } = useMixPanel();
  const send = useEffectEvent((event: keyof typeof EEventName, args: Record<string, unknown>) =>
    sendEventToMixPanel({ eventName: EEventName[event], args }),
  );
  useEffect(() => {
    sendEventsBy((event, properties) => send(event, properties));
    return () => sendEventsBy(() => {});
  }, []);
}
