import { useEffect, useRef } from 'react';
import { NetworkStatus, type ErrorLike, type ObservableQuery, type OperationVariables } from '@apollo/client';
import { equal } from '@wry/equality';
import { asapScheduler, map, observeOn } from 'rxjs';
import { useLatest } from '@/utils/useLatest';
import { outcomeOf } from './errors';

/** Data or an error; neither if the request was abandoned, as after a logout. */
export interface OperationResult<Data> {
  data?: Data;
  error?: ErrorLike;
}

export interface Callbacks<Data> {
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
}

export const report = <Data>({ data, error }: OperationResult<Data>, { onCompleted, onError }: Callbacks<Data>) =>
  error ? onError?.(error) : onCompleted?.(data as Data);

/**
 * Calls back once per result: when a request completes, and when the cache already has the result for the first or for
 * changed variables. Later cache writes don't count.
 */
export function useOperationResults<Data, Variables extends OperationVariables>(
  observable: ObservableQuery<Data, Variables>,
  onResult: (result: OperationResult<Data>) => void,
) {
  const lastResult = useRef<{ query?: unknown; status?: number; variables?: unknown; data?: unknown }>({});
  const latest = useLatest(onResult);

  useEffect(() => {
    const results = observable.pipe(
      map((result) => ({ result, variables: observable.variables })),
      // For changed variables, a cached result arrives during a render: wait for its end.
      observeOn(asapScheduler),
    );
    const subscription = results.subscribe(({ result, variables }) => {
      const previous = lastResult.current.query === observable ? lastResult.current : {};
      lastResult.current = { query: observable, status: result.networkStatus, variables, data: result.data };
      if (result.loading || outcomeOf(result.error) === 'abandoned' || (result.data === undefined && !result.error))
        return;
      // Retries after a lost response don't show until one brings data.
      const isLate =
        previous.status === NetworkStatus.error && previous.data === undefined && result.data !== undefined;
      const isFirst = previous.status === undefined || !equal(previous.variables, variables) || isLate;
      // `fetchMore` reports further pages itself. Here, a page that failed looks like one that has loaded.
      const hasCompleted =
        previous.status !== undefined &&
        previous.status < NetworkStatus.ready &&
        previous.status !== NetworkStatus.fetchMore;
      if (isFirst || hasCompleted) latest.current(result as OperationResult<Data>);
    });
    return () => subscription.unsubscribe();
  }, [observable, latest]);
}

/** An abandoned request isn't an error. */
const unlessAbandoned = (error: ErrorLike): OperationResult<never> =>
  outcomeOf(error) === 'abandoned' ? {} : { error };

export const settle = <Data>(request: Promise<{ data?: unknown; error?: ErrorLike }>): Promise<OperationResult<Data>> =>
  request.then(({ data, error }) => (error ? unlessAbandoned(error) : { data: data as Data }), unlessAbandoned);
