import { useEffect, useState } from 'react';
import { afterRush, isRushOver } from '@/client/links/rushLink';

/** False while the start of the app belongs to its first screen: for code and work that nobody looks out for. */
export function useIsRushOver() {
  const [isOver, setIsOver] = useState(isRushOver);
  useEffect(() => afterRush(() => setIsOver(true)), []);
  return isOver;
}
