import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Runs when the screen gains focus, and when a dependency changes while it has it. May return a cleanup function. */
export function useOnFocus(callback: () => void | (() => void), dependencies: readonly unknown[] = []) {
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo
  useFocusEffect(useCallback(() => callback(), dependencies));
}
