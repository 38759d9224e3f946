import { useEffect, useState } from 'react';
import { afterRush } from '@/client/links/rushLink';

/** False while the start of the app belongs to its first screen: for code and work that nobody looks out for. */
export function useIsRushOver() {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => afterRush(() => setIsOver(true)), []);
  return isOver;
}
