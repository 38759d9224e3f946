import { useEffect, useState } from 'react';

/** Returns whether `isTrue` has been true for two seconds without a break. */
export function useHasLasted(isTrue: boolean) {
  const [hasLasted, setHasLasted] = useState(false);
  useEffect(() => {
    if (!isTrue) return;
    const timer = setTimeout(() => setHasLasted(true), 2000);
    return () => {
      clearTimeout(timer);
      setHasLasted(false);
    };
  }, [isTrue]);
  return hasLasted;
}
