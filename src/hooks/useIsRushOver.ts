import { startTransition, useEffect, useState } from 'react';
import { afterRush, isRushOver } from '@/client/links/rushLink';

/**
 * False while the start of the app belongs to its first screen: for code and work that nobody looks out for.
 * What then comes is drawn in slices, so that a shopper who scrolls isn't held up.
 */
export function useIsRushOver() {
  const [isOver, setIsOver] = useState(isRushOver);
  useEffect(() => afterRush(() => startTransition(() => setIsOver(true))), []);
  return isOver;
}
