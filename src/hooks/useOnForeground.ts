import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs the callback each time the app returns to the foreground. */
export function useOnForeground(callback: () => void) {
  const onForeground = useEffectEvent(callback);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && onForeground());
    return () => subscription.remove();
  }, []);
}
