import { useState } from 'react';
import { useOnEvent } from './useOnEvent';

/** Locked while a finger holds an offer card: what lies below it must not scroll then. */
export function useLongPressLock() {
  const [isLocked, setIsLocked] = useState(false);
  useOnEvent('longPressActivated', () => setIsLocked(true));
  useOnEvent('longPressDeactivated', () => setIsLocked(false));
  return { isLocked };
}
