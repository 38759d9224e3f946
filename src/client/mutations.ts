import { useCallback } from 'react';
import type { ApolloClient, DocumentNode, ErrorLike, OperationVariables } from '@apollo/client';
import { useApolloClient, useMutation } from '@apollo/client/react';
import { isAbandoned, useLatest, type Answer, type Callbacks } from './answers';
import type { Marks, Operation, RequestContext } from './operations';

export interface MutationOptions<Data, Variables extends OperationVariables> extends Callbacks<Data> {
  variables?: Variables;
  context?: RequestContext;
  optimisticResponse?: Data | ((variables: Variables) => Data);
  /** Runs several times for one call: it may set values of the cache and nothing else. */
  update?: ApolloClient.MutateOptions<Data, Variables>['update'];
  /** Queries that are asked again, where a screen shows them, once the mutation succeeded. */
  refetchQueries?: DocumentNode[];
  awaitRefetchQueries?: boolean;
}

/** What is given with the call is laid over what was given to the hook, callbacks included. */
export function useOperationMutation<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options: MutationOptions<Data, Variables> = {},
  { secret, repeatable }: Marks = {},
) {
  const client = useApolloClient();
  const settings = secret ? { fetchPolicy: 'no-cache' as const } : {};
  const [execute, { data, loading, error }] = useMutation(document, settings as never);
  const latest = useLatest(options);

  /** Rejects when it fails, unless there's an `onError` to tell. An empty answer says that its session has ended. */
  const run = useCallback(
    async (call: MutationOptions<Data, Variables> = {}): Promise<Answer<Data>> => {
      const { onCompleted, onError, refetchQueries, awaitRefetchQueries, context, ...rest } = {
        ...latest.current,
        ...call,
      };
      let answer: Answer<Data>;
      try {
        answer = (await execute({ ...rest, context: { ...context, repeatable } } as never)) as Answer<Data>;
      } catch (error) {
        if (isAbandoned(error as ErrorLike)) return {};
        if (!onError) throw error;
        onError(error as ErrorLike);
        return { error: error as ErrorLike };
      }
      const refetched = refetchQueries && refetchActive(client, refetchQueries);
      if (awaitRefetchQueries) await refetched;
      onCompleted?.(answer.data as Data);
      return answer;
    },
    [execute, latest, client, repeatable],
  );

  return [run, { data: data as Data | undefined, loading, error }] as const;
}

/** Leaves skipped queries alone, as the cart of a logged-out shopper; the client's own way asks them too. */
export const refetchActive = (client: ApolloClient, documents: DocumentNode[]) =>
  Promise.allSettled(
    [...client.getObservableQueries('active')]
      .filter(({ options }) => documents.includes(options.query) && options.fetchPolicy !== 'cache-only')
      .map((query) => query.refetch()),
  );
