import type { ReactiveVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

/** The variable's value, and the variable itself: called with a value, it takes that one. */
export const useReactiveState = <Value>(variable: ReactiveVar<Value>): [Value, ReactiveVar<Value>] => [
  useReactiveVar(variable),
  variable,
];
