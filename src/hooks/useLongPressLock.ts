import { useEffect, useState } from 'react';
import { Emitter } from '@/utils/emitter';

/** Locked while a finger holds an offer card: what lies below it must not scroll then. */
export function useLongPressLock() {
  const [isLocked, setIsLocked] = useState(false);
  useEffect(() => {
    const lock = () => setIsLocked(true);
    const unlock = () => setIsLocked(false);
    Emitter.on('longPressActivated', lock);
    Emitter.on('longPressDeactivated', unlock);
    return () => {
      Emitter.off('longPressActivated', lock);
      Emitter.off('longPressDeactivated', unlock);
    };
  }, []);
  return { isLocked };
}
