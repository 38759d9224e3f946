import type { OperationVariables } from '@apollo/client';
import type { Operation } from '../operations';
import { useOperationQuery } from '../queries';

/** Watches what the device alone knows; undefined while it was never written. */
export const useLocal = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options: { variables?: Variables; skip?: boolean } = {},
): Data | undefined => useOperationQuery(document, { ...options, fetchPolicy: 'cache-only' }).data;
