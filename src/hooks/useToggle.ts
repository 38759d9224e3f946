import { useState } from 'react';

/** A boolean state and its setter, which flips it when it gets anything but a boolean, such as a press's event. */
export function useToggle(initial = false) {
  const [isOn, setIsOn] = useState(initial);
  const toggle = (next?: unknown) => setIsOn((was) => (typeof next === 'boolean' ? next : !was));
  return [isOn, toggle] as const;
}
