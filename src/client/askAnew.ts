import type { ApolloClient, OperationVariables } from '@apollo/client';
import type { Operation } from './operations';

/** What the server holds at this moment, past the cache. Rejects when it can't be had. */
export async function askAnew<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: Operation<Data, Variables>,
  variables: Variables,
): Promise<Data> {
  // An equal request that's under way may have left before the caller's last write.
  const context = { queryDeduplication: false };
  const { data } = await client.query({ query, variables, fetchPolicy: 'no-cache', context } as never);
  return data as Data;
}
