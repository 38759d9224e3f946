import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Closes an overlay when the route beneath it, or its params, change: otherwise it would cover the next screen. */
export function useCloseWithRoute(isOpen: boolean, close: () => void) {
  const container = use(NavigationContainerRefContext);
  const onRouteChange = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    // Read after rendering: a prompt that opens together with a navigation, as at the end of a session, stays.
    const routeBeneath = container?.getCurrentRoute();
    return container?.addListener('state', () => {
      if (container.getCurrentRoute() !== routeBeneath) onRouteChange();
    });
  }, [isOpen, container]);
}
