import { useCallback } from 'react';
import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { settle } from './operationResult';
import { fetchFresh } from './fetchFresh';
import type { Operation, RequestContext } from './operations';

/**
 * Returns a function that fetches what the back end holds now, bypassing the cache. It never rejects, and completes
 * even if its screen has unmounted.
 */
export function useFetchFresh() {
  const client = useApolloClient();
  return useCallback(
    <Data, Variables extends OperationVariables>(
      query: Operation<Data, Variables>,
      variables: Variables,
      context?: RequestContext,
    ) => settle<Data>(fetchFresh(client, query, variables, context).then((data) => ({ data }))),
    [client],
  );
}
