import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** For what opens beside the screens: it would stand over the next one, or over the same one with other params. */
export function useCloseWithRoute(isOpen: boolean, close: () => void) {
  const container = use(NavigationContainerRefContext);
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    // Read once it's drawn: a question that opens together with a step, as at the end of a session, stays.
    const beneath = container?.getCurrentRoute();
    return container?.addListener('state', () => {
      if (container.getCurrentRoute() !== beneath) leave();
    });
  }, [isOpen, container]);
}
