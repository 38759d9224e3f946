import { useEffect, useEffectEvent } from 'react';
import { Emitter, type Events } from '@/utils/emitter';

/** Listens to an app-wide event while mounted, even if another screen covers this one. */
export function useOnEvent<Event extends keyof Events>(name: Event, listener: (payload: Events[Event]) => void) {
  const onEvent = useEffectEvent(listener);
  useEffect(() => {
    const handler = (payload: Events[Event]) => onEvent(payload);
    Emitter.on(name, handler);
    return () => Emitter.off(name, handler);
  }, [name]);
}
