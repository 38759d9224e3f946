import { useCallback, useEffect, useRef } from 'react';

/** Returns a function that tells whether the component is still mounted, for responses that may arrive too late. */
export function useIsMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);
  return useCallback(() => isMounted.current, []);
}
