import { useEffect, useState } from 'react';

/** Returns the remaining whole seconds, and a function that starts the countdown. */
export function useCountdown() {
  const [countdown, setCountdown] = useState({ seconds: 0, end: 0 });

  useEffect(() => {
    const { seconds, end } = countdown;
    if (seconds <= 0) return;
    // Computed from the clock, because timers are paused while the shopper looks for a message in another app.
    const tick = () => setCountdown({ end, seconds: Math.max(0, Math.round((end - Date.now()) / 1000)) });
    const timer = setTimeout(tick, 1000);
    return () => clearTimeout(timer);
  }, [countdown]);

  const start = (seconds: number) => setCountdown({ seconds, end: Date.now() + seconds * 1000 });
  return [countdown.seconds, start] as const;
}
