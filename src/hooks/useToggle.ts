import { useState } from 'react';

/** A flag and its one update: a boolean sets it, anything else (such as a press's event) flips it. */
export function useToggle(initial = false) {
  const [isOn, setIsOn] = useState(initial);
  const toggle = (next?: unknown) => setIsOn((was) => (typeof next === 'boolean' ? next : !was));
  return [isOn, toggle] as const;
}
