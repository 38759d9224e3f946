import { useEffect, useEffectEvent } from 'react';

type Preloadable = { preload: () => Promise<void> } | undefined;

/** Loads code that is likely to be needed next, after leaving the current screen five seconds to load. */
export function usePreload(components: Preloadable[], isReady = true) {
  const preload = useEffectEvent(() => components.forEach((component) => void component?.preload().catch(() => {})));
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(preload, 5000);
    return () => clearTimeout(timer);
  }, [isReady]);
}
