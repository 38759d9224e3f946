import { useCallback, useEffect, useRef, useState } from 'react';
import {
  NetworkStatus,
  type ErrorLike,
  type ObservableQuery,
  type OperationVariables,
  type RefetchWritePolicy,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { useLazyQuery, useQuery } from '@apollo/client/react';
import { equal } from '@wry/equality';
import { useLatest } from '@/utils/useLatest';
import { quiet, report, useAnswers, type Answer, type Callbacks } from './answers';
import { hurry } from './links/rushLink';
import { useLocal } from './local/useLocal';
import type { Marks, Operation, RequestContext } from './operations';

export interface QueryOptions<Data, Variables> extends Callbacks<Data> {
  variables?: Variables;
  context?: RequestContext;
  fetchPolicy?: WatchQueryFetchPolicy;
  nextFetchPolicy?: WatchQueryFetchPolicy;
  refetchWritePolicy?: RefetchWritePolicy;
  pollInterval?: number;
  skip?: boolean;
  /** `loading` is true during refreshes and further pages too. */
  notifyOnNetworkStatusChange?: boolean;
}

export interface QueryResult<Data, Variables> {
  data: Data | undefined;
  error: ErrorLike | undefined;
  loading: boolean;
  networkStatus: NetworkStatus;
  /** Rejects when the refresh fails; an empty answer says that a newer request took its place. */
  refetch: (variables?: Partial<Variables>) => Promise<Answer<Data>>;
  /** Asks for a further page, which the cache joins to the list. Never rejects. */
  fetchMore: (options: { variables: Partial<Variables> }) => Promise<Answer<Data>>;
}

export function useOperationQuery<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options: QueryOptions<Data, Variables> = {},
  { secret }: Marks = {},
): QueryResult<Data, Variables> {
  const { onCompleted, onError, notifyOnNetworkStatusChange, ...rest } = options;
  // Otherwise Apollo says nothing of an answer that equals the last one. The caller's option only changes `loading`.
  const settings = { ...rest, notifyOnNetworkStatusChange: true, ...(secret && noCache) };
  const result = useQuery(document, settings as never) as useQuery.Result<Data, Variables>;
  useAnswers(result.observable, (answer) => options.skip || report(answer, { onCompleted, onError }));
  useHurry(result, options);
  const data = useNewest(document, result) as Data | undefined;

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
 * Apollo tells a query nothing of what changes in the cache while it asks for a refresh or a further page, and forgets
 * it if that fails. What the shopper does meanwhile has to show nevertheless.
 */
function useNewest<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  { data, networkStatus, observable }: useQuery.Result<Data, Variables>,
) {
  const [outdated, setOutdated] = useState<unknown>();
  const mayMiss = networkStatus !== NetworkStatus.ready && networkStatus > NetworkStatus.setVariables;
  const isWatched =
    data !== undefined && (mayMiss || data === outdated) && observable.options.fetchPolicy !== 'no-cache';
  const newest = useLocal(document, { variables: observable.variables as Variables, skip: !isWatched });
  if (newest && data !== outdated && !equal(newest, data)) setOutdated(data);
  return newest ?? data;
}

/** Apollo leaves a query that is skipped as it last was, even loading. */
const skipped = { data: undefined, error: undefined, loading: false, networkStatus: NetworkStatus.ready };

function useHurry(
  { loading, observable }: { loading: boolean; observable: ObservableQuery<any, any> },
  { context }: { context?: RequestContext },
) {
  const isWaitedFor = loading && !context?.canWait;
  useEffect(() => {
    if (isWaitedFor) hurry(observable.queryName);
  }, [isWaitedFor, observable]);
}

export type LazyCall<Data, Variables> = Callbacks<Data> & { variables?: Partial<Variables>; context?: RequestContext };

export function useOperationLazyQuery<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options: Omit<QueryOptions<Data, Variables>, 'skip' | 'variables'> & { variables?: Partial<Variables> } = {},
  { secret }: Marks = {},
) {
  const { onCompleted, onError, notifyOnNetworkStatusChange, variables, context, ...rest } = options;
  const settings = { ...rest, notifyOnNetworkStatusChange: true, ...(secret && noCache) };
  const [execute, result] = useLazyQuery(document, settings as never) as useLazyQuery.ResultTuple<Data, Variables>;
  const latest = useLatest(options);
  const call = useRef<LazyCall<Data, Variables>>({});
  useAnswers(result.observable, (answer) => report(answer, { onCompleted, onError, ...call.current }));
  useHurry(result, options);

  /** Never rejects; an empty answer says that a newer call took its place. */
  const run = useCallback(
    ({ variables, context, ...callbacks }: LazyCall<Data, Variables> = {}): Promise<Answer<Data>> => {
      call.current = callbacks;
      const asked = {
        variables: { ...latest.current.variables, ...variables },
        context: { ...latest.current.context, ...context },
      };
      return quiet<Data>(execute(asked as never));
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

/** The functions keep their identity, so that effects may depend on them. */
function useRequests<Data, Variables extends OperationVariables>(
  observable: ObservableQuery<Data, Variables>,
  callbacks: Callbacks<Data>,
): Pick<QueryResult<Data, Variables>, 'refetch' | 'fetchMore'> {
  const latest = useLatest(callbacks);

  const refetch = useCallback(
    (variables?: Partial<Variables>) => {
      const answer = quiet<Data>(observable.refetch(variables)).then(orThrow);
      hurry(observable.queryName);
      // A screen that hands `refetch` to a list hears of a failure through `onError`.
      answer.catch(() => {});
      return answer;
    },
    [observable],
  );

  const fetchMore = useCallback(
    async ({ variables }: { variables: Partial<Variables> }) => {
      const asked = observable.variables;
      const answer = await quiet<Data>(observable.fetchMore({ variables }) as Promise<Answer<Data>>);
      if (answer.error) report(answer, latest.current);
      if (answer.data) {
        // Apollo has the joined list one timer later.
        setTimeout(() => {
          if (!equal(observable.variables, asked)) return;
          endFetchingMore(observable);
          report({ data: observable.getCurrentResult().data as Data }, latest.current);
        });
      }
      return answer;
    },
    [observable, latest],
  );

  return { refetch, fetchMore };
}

function orThrow<Data>(answer: Answer<Data>) {
  if (answer.error) throw answer.error;
  return answer;
}

/** A page that arrives during an optimistic edit of its list leaves the query "fetching more" for ever (client 4.3). */
function endFetchingMore(observable: ObservableQuery<any, any>) {
  const isStuck = observable.getCurrentResult().networkStatus === NetworkStatus.fetchMore;
  if (isStuck && observable.options.fetchPolicy === 'cache-first')
    void observable.reobserve({ fetchPolicy: 'cache-first' });
}
