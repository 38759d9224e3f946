import { makeVar, type ReactiveVar } from '@apollo/client';

type Values = Record<string, unknown>;

const pending = new Map<string, ReactiveVar<Values[]>>();

function valuesOf(id: string) {
  if (!pending.has(id)) pending.set(id, makeVar<Values[]>([]));
  return pending.get(id)!;
}

/** Returns the newest pending value of this field; undefined if there's none. */
export const pendingValue = (id: string, field: string) =>
  valuesOf(id)().findLast((values) => field in values)?.[field];

/**
 * Shows values that are still on their way to the back end, whatever responses say meanwhile. Returns a function that
 * stops it. Apollo's optimistic responses would hide every other change to the same records.
 */
export function showPending(ids: string[], values: Values) {
  for (const id of ids) valuesOf(id)([...valuesOf(id)(), values]);
  return () => {
    for (const id of ids) valuesOf(id)(valuesOf(id)().filter((others) => others !== values));
  };
}
