import type { ReactiveVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

/** Like `useState` for a reactive variable: its value, and the variable itself as the setter. */
export const useReactiveState = <Value>(variable: ReactiveVar<Value>): [Value, ReactiveVar<Value>] => [
  useReactiveVar(variable),
  variable,
];
