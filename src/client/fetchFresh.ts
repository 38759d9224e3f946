import type { ApolloClient, OperationVariables } from '@apollo/client';
import type { Operation } from './operations';

/** Fetches what the back end holds now, bypassing the cache. Rejects if that fails. */
export async function fetchFresh<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: Operation<Data, Variables>,
  variables: Variables,
): Promise<Data> {
  // Doesn't join an identical request in flight, which may have left before the caller's last write.
  const context = { queryDeduplication: false };
  const { data } = await client.query({ query, variables, fetchPolicy: 'no-cache', context } as never);
  return data as Data;
}
