import { useEffect, useRef } from 'react';
import { NetworkStatus, type ErrorLike, type ObservableQuery, type OperationVariables } from '@apollo/client';
import { equal } from '@wry/equality';
import { asapScheduler, map, observeOn } from 'rxjs';
import { useLatest } from '@/utils/useLatest';
import { outcomeOf } from './errors';

/** Data or an error; neither when nobody waits for the answer any more. */
export interface Answer<Data> {
  data?: Data;
  error?: ErrorLike;
}

export interface Callbacks<Data> {
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
}

export const report = <Data>({ data, error }: Answer<Data>, { onCompleted, onError }: Callbacks<Data>) =>
  error ? onError?.(error) : onCompleted?.(data as Data);

/**
 * Calls back once for each answer: when a request ends, and when the first or changed variables are answered from the
 * cache. Later edits of the cache are no answers.
 */
export function useAnswers<Data, Variables extends OperationVariables>(
  observable: ObservableQuery<Data, Variables>,
  onAnswer: (answer: Answer<Data>) => void,
) {
  const seen = useRef<{ of?: unknown; status?: number; variables?: unknown }>({});
  const latest = useLatest(onAnswer);

  useEffect(() => {
    const results = observable.pipe(
      map((result) => ({ result, variables: observable.variables })),
      // The cache answers changed variables during a render: wait for its end.
      observeOn(asapScheduler),
    );
    const subscription = results.subscribe(({ result, variables }) => {
      const before = seen.current.of === observable ? seen.current : {};
      seen.current = { of: observable, status: result.networkStatus, variables };
      if (result.loading || outcomeOf(result.error) === 'abandoned' || (result.data === undefined && !result.error))
        return;
      const isFirst = before.status === undefined || !equal(before.variables, variables);
      // `fetchMore` reports further pages itself. Here one that failed looks like one that came.
      const hasEnded =
        before.status !== undefined && before.status < NetworkStatus.ready && before.status !== NetworkStatus.fetchMore;
      if (isFirst || hasEnded) latest.current(result as Answer<Data>);
    });
    return () => subscription.unsubscribe();
  }, [observable, latest]);
}

/** An answer for which nobody waits any more is no failure. */
const unlessAbandoned = (error: ErrorLike): Answer<never> => (outcomeOf(error) === 'abandoned' ? {} : { error });

export const quiet = <Data>(asked: Promise<{ data?: unknown; error?: ErrorLike }>): Promise<Answer<Data>> =>
  asked.then(({ data, error }) => (error ? unlessAbandoned(error) : { data: data as Data }), unlessAbandoned);
