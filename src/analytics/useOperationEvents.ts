import { useEffect, useEffectEvent } from 'react';
import { setEventSender } from '@/api/completedEvent';
import { EEventName } from './events';
import { useMixPanel } from './useMixPanel';

/**
 * Sends the analytics events of completed operations. They include the shopper, so call it once inside
 * `ConsumerProvider`.
 */
export function useOperationEvents() {
  const { sendEventToMixPanel } = useMixPanel();
  const send = useEffectEvent((event: keyof typeof EEventName, args: Record<string, unknown>) =>
    sendEventToMixPanel({ eventName: EEventName[event], args }),
  );
  useEffect(() => {
    setEventSender((event, properties) => send(event, properties));
    return () => setEventSender(() => {});
  }, []);
}
