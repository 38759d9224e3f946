import { useState } from 'react';

/** An object state whose changes are merged into it, in the order in which they were made. */
export function useCustomState<State extends object>(initial: State) {
  const [state, setState] = useState(initial);
  const merge = (change: Partial<State>) => setState((before) => ({ ...before, ...change }));
  return [state, merge] as const;
}
