import { useLayoutEffect, useRef } from 'react';

/** Returns a ref to the value of the last render, for functions that must keep their identity. */
export function useLatest<Value>(value: Value) {
  const ref = useRef(value);
  useLayoutEffect(() => {
    ref.current = value;
  });
  return ref;
}
