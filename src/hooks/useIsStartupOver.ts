import { startTransition, useEffect, useState } from 'react';
import { afterStartup, isStartupOver } from '@/client/links/startupLink';

/**
 * False at start-up, while network and CPU belong to the first screen: for code and work that can wait. The change
 * renders as a transition, so that scrolling stays smooth.
 */
export function useIsStartupOver() {
  const [isOver, setIsOver] = useState(isStartupOver);
  useEffect(() => afterStartup(() => startTransition(() => setIsOver(true))), []);
  return isOver;
}
