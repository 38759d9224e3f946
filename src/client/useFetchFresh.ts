import { useCallback } from 'react';
import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { settle } from './operationResult';
import { fetchFresh } from './fetchFresh';
import type { Operation } from './operations';

/**
 * Fetches what the back end holds now, bypassing the cache. Never rejects, and completes even if its screen has gone.
 */
export function useFetchFresh() {
  const client = useApolloClient();
  return useCallback(
    <Data, Variables extends OperationVariables>(query: Operation<Data, Variables>, variables: Variables) =>
      settle<Data>(fetchFresh(client, query, variables).then((data) => ({ data }))),
    [client],
  );
}
