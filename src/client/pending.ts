import { makeVar, type ReactiveVar } from '@apollo/client';

type Values = Record<string, unknown>;

const pending = new Map<string, ReactiveVar<Values[]>>();

function valuesOf(id: string) {
  if (!pending.has(id)) pending.set(id, makeVar<Values[]>([]));
  return pending.get(id)!;
}

/** The newest value on its way for this field of the record; undefined when there's none. */
export const pendingValue = (id: string, field: string) =>
  valuesOf(id)().findLast((values) => field in values)?.[field];

/**
 * Shows values that are on their way to the back end, whatever answers say meanwhile, and gives a function that ends it.
 * Apollo's optimistic edits hide what else happens to their records.
 */
export function showPending(ids: string[], values: Values) {
  for (const id of ids) valuesOf(id)([...valuesOf(id)(), values]);
  return () => {
    for (const id of ids) valuesOf(id)(valuesOf(id)().filter((others) => others !== values));
  };
}
