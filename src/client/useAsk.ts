import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { quiet } from './answers';
import type { Operation } from './operations';

/** Asks what the server holds at this moment, past the cache. Never rejects, and works on after its screen has gone. */
export function useAsk() {
  const client = useApolloClient();
  return <Data, Variables extends OperationVariables>(query: Operation<Data, Variables>, variables: Variables) =>
    quiet<Data>(
      // An equal request that's under way may have left before the caller's last write.
      client.query({ query, variables, fetchPolicy: 'no-cache', context: { queryDeduplication: false } } as never),
    );
}
