import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs each time the shopper comes back to the app. */
export function useOnForeground(callback: () => void) {
  const comeBack = useEffectEvent(callback);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && comeBack());
    return () => subscription.remove();
  }, []);
}
