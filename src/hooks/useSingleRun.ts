import { useRef, useState } from 'react';

/**
 * Returns a function that runs the async action, and whether it's running. Calls meanwhile are ignored, even in the
 * same frame.
 */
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
