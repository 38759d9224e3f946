import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatest } from '@/utils/useLatest';

type Next<Value> = Value | ((value: Value) => Value);

interface UncontrolledState<Value> {
  defaultProp?: Value;
  onChange?: (value: Value) => void;
}

const resolve = <Value>(next: Next<Value>, value: Value) =>
  typeof next === 'function' ? (next as (value: Value) => Value)(value) : next;

/** State that reports its changes once they have rendered. */
export function useUncontrolledState<Value>({ defaultProp, onChange }: UncontrolledState<Value>) {
  const [value, setValue] = useState(defaultProp as Value);
  const reported = useRef(value);
  const report = useEffectEvent((changed: Value) => onChange?.(changed));
  useEffect(() => {
    if (value === reported.current) return;
    reported.current = value;
    report(value);
  }, [value]);
  return [value, setValue] as const;
}

/**
 * Controlled if there's a `prop`: then a change only calls `onChange`, and the parent passes the new value. Otherwise
 * it has a state of its own.
 */
export function useControllableState<Value>({
  prop,
  defaultProp,
  onChange,
}: UncontrolledState<Value> & { prop?: Value }) {
  const isControlled = prop !== undefined;
  const [ownValue, setOwnValue] = useUncontrolledState({ defaultProp, onChange: isControlled ? undefined : onChange });
  const latest = useLatest({ prop, onChange });

  const setValue = useCallback(
    (next: Next<Value>) => {
      const { prop, onChange } = latest.current;
      if (prop === undefined) return setOwnValue(next);
      const nextValue = resolve(next, prop);
      if (nextValue !== prop) onChange?.(nextValue);
    },
    [latest, setOwnValue],
  );
  return [isControlled ? prop : ownValue, setValue] as const;
}
