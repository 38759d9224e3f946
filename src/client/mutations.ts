import { useCallback, useRef, useState } from 'react';
import type { ApolloClient, DocumentNode, ErrorLike, OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { Emitter } from '@/utils/emitter';
import { useIsMounted } from '@/utils/useIsMounted';
import { useLatest } from '@/utils/useLatest';
import type { Callbacks, OperationResult } from './operationResult';
import { mutateOnce, watchSession, type MutationTraits } from './mutationTraits';
import { outcomeOf } from './errors';
import type { Operation, RequestContext } from './operations';

export interface MutationOptions<Data, Variables extends OperationVariables> extends Callbacks<Data> {
  variables?: Variables;
  context?: RequestContext;
  optimisticResponse?: Data | ((variables: Variables) => Data);
  /** May run several times per call, so it must do nothing but set values in the cache. */
  update?: ApolloClient.MutateOptions<Data, Variables>['update'];
}

interface Progress<Data> {
  data?: Data;
  error?: ErrorLike;
  loading: boolean;
}

const noTraits = {};

/**
 * Options of the call override those of the hook, callbacks included. `onCompleted` runs if the change was made,
 * `onError` if it wasn't, whatever form the response took.
 */
export function useOperationMutation<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options: MutationOptions<Data, Variables> = {},
  traits: MutationTraits<Data, Variables> = noTraits,
) {
  const client = useApolloClient();
  const latest = useLatest(options);
  const [progress, setProgress] = useState<Progress<Data>>({ loading: false });
  const lastCall = useRef(0);
  const isMounted = useIsMounted();

  /**
   * Rejects on failure unless there's an `onError`. An empty result means that nobody is waiting for it any more: the
   * session has ended, or the form of a pre-login step has unmounted.
   */
  const run = useCallback(
    async (call: MutationOptions<Data, Variables> = {}): Promise<OperationResult<Data>> => {
      const { onCompleted, onError, ...change } = { ...latest.current, ...call };
      const thisCall = ++lastCall.current;
      setProgress({ loading: true });
      const result = await runMutation(client, document, change, traits);
      if (thisCall === lastCall.current) setProgress({ ...result, loading: false });
      if (result.data && traits.isPreLogin && !isMounted()) return {};

      if (!result.error) {
        if (result.data !== undefined) onCompleted?.(result.data);
      } else if (onError) onError(result.error);
      else throw result.error;
      return result;
    },
    [client, document, latest, traits, isMounted],
  );

  return [run, progress] as const;
}

type Change<Data, Variables extends OperationVariables> = Omit<MutationOptions<Data, Variables>, keyof Callbacks<Data>>;

/** Never rejects. */
async function runMutation<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  document: Operation<Data, Variables>,
  { variables = {} as Variables, context = {}, update, ...change }: Change<Data, Variables>,
  traits: MutationTraits<Data, Variables>,
): Promise<OperationResult<Data>> {
  const {
    secret,
    idempotent,
    refusal,
    carriesFile,
    refetchQueries = [],
    awaitRefetchQueries,
    isBackground,
    isPreLogin,
    recovery,
  } = traits;
  const send = async () => {
    const { data } = await client.mutate({
      mutation: document,
      variables,
      update,
      context: { ...context, idempotent, refusal, carriesFile },
      ...change,
      ...(secret && { fetchPolicy: 'no-cache' }),
    } as never);
    return data as Data;
  };

  const checkSession = watchSession();
  try {
    const startRecovery = recovery && (() => recovery(variables, client, context));
    const { data, wasLost } = await mutateOnce(document, variables, send, startRecovery);
    if (wasLost) update?.(client.cache, { data }, { variables, context });
    const refetched = refetchAfterCacheWrites(client, refetchQueries);
    if (awaitRefetchQueries) await refetched.then(checkSession);
    return { data };
  } catch (cause) {
    const error = cause as ErrorLike;
    const outcome = outcomeOf(error);
    if (outcome === 'abandoned') return {};
    if (outcome === 'ended' && !isPreLogin) {
      if (!isBackground) Emitter.emit('onSessionEnd');
      return {};
    }
    // The change may have been made nevertheless, and a refusal means that the screen shows stale data.
    void refetchAfterCacheWrites(client, refetchQueries);
    return { error };
  }
}

const activeQueries = (client: ApolloClient, documents: DocumentNode[]) =>
  [...client.getObservableQueries('active')].filter(
    ({ options }) => documents.includes(options.query) && options.fetchPolicy !== 'cache-only',
  );

/**
 * Refetches these queries wherever a screen shows them. Apollo's own refetch would also send skipped ones, such as a
 * guest's cart.
 */
export const refetchActive = (client: ApolloClient, documents: DocumentNode[]) =>
  Promise.allSettled(activeQueries(client, documents).map(refetchWithoutDeduplication));

/** Like `refetchActive`, but only for queries that have failed. */
export const refetchFailed = (client: ApolloClient, documents: DocumentNode[]) =>
  Promise.allSettled(
    activeQueries(client, documents)
      .filter((query) => query.getCurrentResult().error)
      .map(refetchWithoutDeduplication),
  );

/**
 * Waits before it refetches: Apollo passes a cache write on to its queries one timer later, and never to one that is
 * loading by then.
 */
export async function refetchAfterCacheWrites(client: ApolloClient, documents: DocumentNode[]) {
  await new Promise((resolve) => setTimeout(resolve));
  await refetchActive(client, documents);
}

/** Refetches without sharing an identical request in flight, which may have left before the change. */
function refetchWithoutDeduplication(
  query: ReturnType<ApolloClient['getObservableQueries']> extends Set<infer Query> ? Query : never,
) {
  const { context } = query.options;
  query.options.context = { ...context, queryDeduplication: false };
  const refetched = query.refetch();
  query.options.context = context;
  return refetched;
}
