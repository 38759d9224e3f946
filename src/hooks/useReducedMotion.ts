/*
 * Shares one copy of the system's motion setting among all components: `change` stores each answer
 * and wakes the subscribers. Until the first query resolves, the value is false.
 */
import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

const change = (next: boolean) => {
  // Set before the listeners run, because React reads the snapshot when they're called.
  isReduced = next;
  listeners.forEach((listener) => listener());
};
void AccessibilityInfo.isReduceMotionEnabled().then(change);
AccessibilityInfo.addEventListener('reduceMotionChanged', change);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether the system asks for as little motion as possible. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);
