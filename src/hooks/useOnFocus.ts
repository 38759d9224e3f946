import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Runs whenever the screen gains focus, and when a dependency changes while it has it. What it gives ends the run. */
export function useOnFocus(callback: () => void | (() => void), dependencies: readonly unknown[] = []) {
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo
  useFocusEffect(useCallback(() => callback(), dependencies));
}
