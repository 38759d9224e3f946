import { useEffect, useState } from 'react';

/** The remaining whole seconds, and a function that starts the countdown. */
export function useCountdown() {
  const [wait, setWait] = useState({ seconds: 0, end: 0 });

  useEffect(() => {
    const { seconds, end } = wait;
    if (seconds <= 0) return;
    // Computed from the clock, because timers are paused while the shopper looks for a message in another app.
    const tick = () => setWait({ end, seconds: Math.max(0, Math.round((end - Date.now()) / 1000)) });
    const timer = setTimeout(tick, 1000);
    return () => clearTimeout(timer);
  }, [wait]);

  const start = (seconds: number) => setWait({ seconds, end: Date.now() + seconds * 1000 });
  return [wait.seconds, start] as const;
}
