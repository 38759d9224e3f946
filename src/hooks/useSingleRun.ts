import { useRef, useState } from 'react';

/** An action that runs once at a time, and whether it's running. Two presses within one frame count as one too. */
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
