import { useFragment } from '@apollo/client/react';
import type { Fragment } from './operations';

/** Returns a record from the cache; undefined while any of its fields is missing. */
export function useCachedRecord<Data extends { __typename: string }>(
  fragment: Fragment<Data>,
  from: { __typename: Data['__typename'] } & ({ id: string } | { _id: string } | { purchase_id: string }),
): Data | undefined {
  const { data, complete } = useFragment({ fragment, from } as never) as unknown as { data: Data; complete: boolean };
  return complete ? data : undefined;
}
