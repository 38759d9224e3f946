import { useEffect, useEffectEvent } from 'react';

type Preloaded = { preload: () => Promise<void> } | undefined;

/** Loads code that is likely to be needed next, once the first screen has had its time. */
export function usePreload(parts: Preloaded[], isReady = true) {
  const preload = useEffectEvent(() => parts.forEach((part) => void part?.preload().catch(() => {})));
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(preload, 5000);
    return () => clearTimeout(timer);
  }, [isReady]);
}
