import type { ApolloClient, OperationVariables } from '@apollo/client';
import type { Operation, RequestContext } from './operations';

/** Fetches what the back end holds now, bypassing the cache. Rejects if that fails. */
export async function fetchFresh<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: Operation<Data, Variables>,
  variables: Variables,
  context?: RequestContext,
): Promise<Data> {
  // Doesn't join an identical request in flight, which may have left before the caller's last write.
  const ownRequest = { ...context, queryDeduplication: false };
  const { data } = await client.query({ query, variables, fetchPolicy: 'no-cache', context: ownRequest } as never);
  return data as Data;
}
