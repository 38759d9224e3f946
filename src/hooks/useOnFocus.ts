import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * Runs the callback when the screen gains focus, and if a dependency changes while focused. It may return a cleanup.
 */
export function useOnFocus(callback: () => void | (() => void), dependencies: readonly unknown[] = []) {
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo
  useFocusEffect(useCallback(() => callback(), dependencies));
}
