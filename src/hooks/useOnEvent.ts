import { useEffect, useEffectEvent } from 'react';
import { Emitter, type Events } from '@/utils/emitter';

/** Hears a notice while mounted, also on a screen that another covers. */
export function useOnEvent<Event extends keyof Events>(name: Event, listener: (payload: Events[Event]) => void) {
  const hear = useEffectEvent(listener);
  useEffect(() => {
    const tell = (payload: Events[Event]) => hear(payload);
    Emitter.on(name, tell);
    return () => Emitter.off(name, tell);
  }, [name]);
}
