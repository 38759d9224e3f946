import { useState } from 'react';
import { useOnEvent } from './useOnEvent';

/** Locked during a long press on an offer card, while the list with the card mustn't scroll. */
export function useLongPressLock() {
  const [isLocked, setIsLocked] = useState(false);
  useOnEvent('longPressActivated', () => setIsLocked(true));
  useOnEvent('longPressDeactivated', () => setIsLocked(false));
  return { isLocked };
}
