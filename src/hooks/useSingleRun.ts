import { useRef, useState } from 'react';

/** Runs an async action one at a time, and says whether it's running. Ignores a second press within the same frame. */
export function useSingleRun<Args extends unknown[] = []>(action: (...args: Args) => Promise<unknown>) {
  const running = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = (...args: Args) => {
    if (running.current) return;
    running.current = true;
    setIsRunning(true);
    void action(...args).finally(() => {
      running.current = false;
      setIsRunning(false);
    });
  };

  return [run, isRunning] as const;
}
