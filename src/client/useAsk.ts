import { useCallback } from 'react';
import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { quiet } from './answers';
import { askAnew } from './askAnew';
import type { Operation } from './operations';

/** Asks what the server holds at this moment, past the cache. Never rejects, and works on after its screen has gone. */
export function useAsk() {
  const client = useApolloClient();
  return useCallback(
    <Data, Variables extends OperationVariables>(query: Operation<Data, Variables>, variables: Variables) =>
      quiet<Data>(askAnew(client, query, variables).then((data) => ({ data }))),
    [client],
  );
}
