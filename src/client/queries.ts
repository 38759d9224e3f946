import { useCallback, useEffect, useRef, useState } from 'react';
import {
  NetworkStatus,
  type ApolloClient,
  type ErrorLike,
  type ObservableQuery,
  type OperationVariables,
  type RefetchWritePolicy,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { useLazyQuery, useQuery } from '@apollo/client/react';
import { equal } from '@wry/equality';
import { useLatest } from '@/utils/useLatest';
import { useRetry } from './useRetry';
import { isUnanswered } from './errors';
import { settle, report, useOperationResults, type OperationResult, type Callbacks } from './operationResult';
import { releaseQuery } from './links/startupLink';
import { useCachedQuery } from './local/useCachedQuery';
import type { Operation, RequestContext, Traits } from './operations';

export interface QueryOptions<Data, Variables> extends Callbacks<Data> {
  variables?: Variables;
  context?: RequestContext;
  fetchPolicy?: WatchQueryFetchPolicy;
  nextFetchPolicy?: WatchQueryFetchPolicy;
  refetchWritePolicy?: RefetchWritePolicy;
  pollInterval?: number;
  skip?: boolean;
  /**
   * False: it isn't sent again if its response is lost. For a query whose late response would surprise the shopper, as
   * by opening a sheet minutes later.
   */
  isRetried?: boolean;
  /** Makes `loading` true during refreshes and while further pages load, too. */
  notifyOnNetworkStatusChange?: boolean;
}

export interface QueryResult<Data, Variables> {
  data: Data | undefined;
  error: ErrorLike | undefined;
  loading: boolean;
  networkStatus: NetworkStatus;
  /** Rejects if the refresh fails. An empty result means that it was abandoned, as for a newer request. */
  refetch: (variables?: Partial<Variables>) => Promise<OperationResult<Data>>;
  /** Fetches another page, which the cache adds to the list. Never rejects. */
  fetchMore: (options: { variables: Partial<Variables> }) => Promise<OperationResult<Data>>;
}

export function useOperationQuery<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options: QueryOptions<Data, Variables> = {},
  { secret }: Traits = {},
): QueryResult<Data, Variables> {
  const { onCompleted, onError, notifyOnNetworkStatusChange, isRetried = true, ...rest } = options;
  // Otherwise Apollo doesn't report a result that equals the last one. The caller's own option only changes `loading`.
  const settings = { ...rest, notifyOnNetworkStatusChange: true, ...(secret && noCache) };
  const result = useQuery(document, settings as never) as useQuery.Result<Data, Variables>;
  useOperationResults(result.observable, (response) => options.skip || report(response, { onCompleted, onError }));
  useReleaseQuery(result, options);
  const data = useNewest(document, result) as Data | undefined;
  const isMissing = data === undefined && isUnanswered(result.error);
  useRetry(isMissing && isRetried && !options.skip && !options.pollInterval, (context) =>
    retry(result.client, result.observable, context),
  );

  return {
    ...useRequests(result.observable, options),
    data,
    error: result.error,
    loading: isLoading(result, notifyOnNetworkStatusChange),
    networkStatus: result.networkStatus,
    ...(options.skip && skipped),
  };
}

/**
 * Sends a query again whose response was lost. Nothing shows that, and nobody is told of a further failure. It's a
 * request of its own, and aborted once the error is gone: the shopper's own retry neither waits for it nor is undone by
 * it.
 */
async function retry(client: ApolloClient, observable: ObservableQuery<any, any>, context: RequestContext) {
  const { options, variables } = observable;
  const controller = new AbortController();
  const subscription = observable.subscribe((result) => result.error || controller.abort());
  const { data, error } = await settle(
    client.query({
      query: options.query,
      variables,
      context: {
        ...options.context,
        ...context,
        queryDeduplication: false,
        serialKey: undefined,
        fetchOptions: { signal: controller.signal },
        // Apollo only notices an abort while a request is in flight.
        canSend: () => !controller.signal.aborted,
      },
      fetchPolicy: options.fetchPolicy === 'no-cache' ? 'no-cache' : 'network-only',
    }),
  );
  subscription.unsubscribe();
  const isAnswered = data !== undefined || (error && !isUnanswered(error));
  const isStillMissing = observable.getCurrentResult().error && equal(observable.variables, variables);
  if (!isAnswered || !isStillMissing) return;
  const result = data
    ? { data, dataState: 'complete', networkStatus: NetworkStatus.ready }
    : { data, dataState: 'empty', networkStatus: NetworkStatus.error, error };
  observable['setResult']({ ...result, loading: false, partial: !data } as never);
}

/**
 * While a query refreshes or loads another page, Apollo doesn't pass cache updates on to it, and if the request fails
 * they're lost to it. So they're read from the cache: what the shopper does meanwhile has to show.
 */
function useNewest<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  { data, networkStatus, observable }: useQuery.Result<Data, Variables>,
) {
  const [outdated, setOutdated] = useState<unknown>();
  const mayMissUpdates = networkStatus !== NetworkStatus.ready && networkStatus > NetworkStatus.setVariables;
  const isWatched =
    data !== undefined && (mayMissUpdates || data === outdated) && observable.options.fetchPolicy !== 'no-cache';
  const newest = useCachedQuery(document, { variables: observable.variables as Variables, skip: !isWatched });
  if (newest && data !== outdated && !equal(newest, data)) setOutdated(data);
  return newest ?? data;
}

/** Apollo leaves a skipped query in its last state, even if that was "loading". */
const skipped = { data: undefined, error: undefined, loading: false, networkStatus: NetworkStatus.ready };

function useReleaseQuery(
  { loading, observable }: { loading: boolean; observable: ObservableQuery<any, any> },
  { context }: { context?: RequestContext },
) {
  const isUrgent = loading && !context?.canWait;
  useEffect(() => {
    if (isUrgent) releaseQuery(observable.queryName);
  }, [isUrgent, observable]);
}

export type LazyCall<Data, Variables> = Callbacks<Data> & { variables?: Partial<Variables>; context?: RequestContext };

export function useOperationLazyQuery<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options: Omit<QueryOptions<Data, Variables>, 'skip' | 'variables'> & { variables?: Partial<Variables> } = {},
  { secret }: Traits = {},
) {
  const { onCompleted, onError, notifyOnNetworkStatusChange, variables, context, ...rest } = options;
  const settings = { ...rest, notifyOnNetworkStatusChange: true, ...(secret && noCache) };
  const [execute, result] = useLazyQuery(document, settings as never) as useLazyQuery.ResultTuple<Data, Variables>;
  const latest = useLatest(options);
  const lastCallbacks = useRef<LazyCall<Data, Variables>>({});
  useOperationResults(result.observable, (response) =>
    report(response, { onCompleted, onError, ...lastCallbacks.current }),
  );
  useReleaseQuery(result, options);

  /** Never rejects. An empty result means that the request was abandoned, as for a newer call. */
  const run = useCallback(
    ({ variables, context, ...callbacks }: LazyCall<Data, Variables> = {}): Promise<OperationResult<Data>> => {
      lastCallbacks.current = callbacks;
      const request = {
        variables: { ...latest.current.variables, ...variables },
        context: { ...latest.current.context, ...context },
      };
      return settle<Data>(execute(request as never));
    },
    [execute, latest],
  );

  return [
    run,
    {
      ...useRequests(result.observable, options),
      data: result.data as Data | undefined,
      error: result.error,
      loading: isLoading(result, notifyOnNetworkStatusChange),
      networkStatus: result.networkStatus,
      called: result.called,
    },
  ] as const;
}

const noCache = { fetchPolicy: 'no-cache', nextFetchPolicy: undefined } as const;

const isLoading = (result: { loading: boolean; networkStatus: NetworkStatus }, withRefreshes = false) =>
  withRefreshes ? result.loading : result.networkStatus <= NetworkStatus.setVariables;

/** Both functions are stable, so that effects may depend on them. */
function useRequests<Data, Variables extends OperationVariables>(
  observable: ObservableQuery<Data, Variables>,
  callbacks: Callbacks<Data>,
): Pick<QueryResult<Data, Variables>, 'refetch' | 'fetchMore'> {
  const latest = useLatest(callbacks);

  const refetch = useCallback(
    (variables?: Partial<Variables>) => {
      const result = settle<Data>(observable.refetch(variables)).then(orThrow);
      releaseQuery(observable.queryName);
      // Callers needn't catch the rejection: a screen that passes `refetch` to a list learns of a failure through
      // `onError`.
      result.catch(() => {});
      return result;
    },
    [observable],
  );

  const fetchMore = useCallback(
    async ({ variables }: { variables: Partial<Variables> }) => {
      const listVariables = observable.variables;
      const result = await settle<Data>(observable.fetchMore({ variables }) as Promise<OperationResult<Data>>);
      if (result.error) report(result, latest.current);
      if (result.data) {
        // Apollo merges the page into the list one timer later.
        setTimeout(() => {
          if (!equal(observable.variables, listVariables)) return;
          endFetchingMore(observable);
          report({ data: observable.getCurrentResult().data as Data }, latest.current);
        });
      }
      return result;
    },
    [observable, latest],
  );

  return { refetch, fetchMore };
}

function orThrow<Data>(result: OperationResult<Data>) {
  if (result.error) throw result.error;
  return result;
}

/** A page that arrives during an optimistic update leaves its query stuck in `fetchMore` (Apollo Client 4.3). */
function endFetchingMore(observable: ObservableQuery<any, any>) {
  const isStuck = observable.getCurrentResult().networkStatus === NetworkStatus.fetchMore;
  if (isStuck && observable.options.fetchPolicy === 'cache-first')
    void observable.reobserve({ fetchPolicy: 'cache-first' });
}
