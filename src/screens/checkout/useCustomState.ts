import { useLayoutEffect, useRef, useState } from 'react';

/**
 * Returns an object state, and a function that merges a change into it. `afterCommit` runs once with the merged state;
 * a later one replaces one that hasn't run yet.
 */
export function useCustomState<State extends object>(initial: State | (() => State)) {
  const [state, setState] = useState(initial);
  const pending = useRef<(state: State) => void>(undefined);

  const [merge] = useState(() => (change: Partial<State>, afterCommit?: (state: State) => void) => {
    setState((before) => ({ ...before, ...change }));
    if (afterCommit) pending.current = afterCommit;
  });

  useLayoutEffect(() => {
    const afterCommit = pending.current;
    pending.current = undefined;
    afterCommit?.(state);
  }, [state]);

  return [state, merge] as const;
}
