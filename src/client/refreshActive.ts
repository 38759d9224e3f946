import type { ApolloClient, DocumentNode, ObservableQuery } from '@apollo/client';

/**
 * Fetches again, in place, what the mounted screens show: everything, or only these queries. Unlike a refetch, it isn't
 * reported to the screens: none of their callbacks runs, and a failure leaves them as they are.
 */
export const refreshActive = (client: ApolloClient, documents?: DocumentNode[]) =>
  Promise.allSettled(
    [...client.getObservableQueries('active')]
      .filter(({ options }) => !documents || documents.includes(options.query))
      .map((query) => refresh(client, query)),
  );

function refresh(client: ApolloClient, observable: ObservableQuery) {
  const { query, context, fetchPolicy } = observable.options;
  // The query receives the response through the cache.
  if (fetchPolicy !== 'no-cache')
    return client.query({ query, context, variables: observable.variables, fetchPolicy: 'network-only' });
  return observable.fetchMore({
    // Otherwise Apollo 4.3 leaves a query whose request fails in `fetchMore`.
    errorPolicy: 'ignore',
    updateQuery: (current, { fetchMoreResult }) => fetchMoreResult ?? current,
  });
}
