import { useCallback, useRef, useState } from 'react';
import type { ApolloClient, DocumentNode, ErrorLike, OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { Emitter } from '@/utils/emitter';
import { useIsMounted } from '@/utils/useIsMounted';
import { useLatest } from '@/utils/useLatest';
import type { Answer, Callbacks } from './answers';
import { makeOnce, watchSession, type ChangeMarks } from './changes';
import { outcomeOf } from './errors';
import type { Operation, RequestContext } from './operations';

export interface MutationOptions<Data, Variables extends OperationVariables> extends Callbacks<Data> {
  variables?: Variables;
  context?: RequestContext;
  optimisticResponse?: Data | ((variables: Variables) => Data);
  /** Runs several times for one call: it may set values of the cache and nothing else. */
  update?: ApolloClient.MutateOptions<Data, Variables>['update'];
}

interface Progress<Data> {
  data?: Data;
  error?: ErrorLike;
  loading: boolean;
}

const noMarks = {};

/**
 * What is given with the call is laid over what was given to the hook, callbacks included. `onCompleted` hears of a
 * change that was made, `onError` of one that wasn't, whatever form the back end gave its answer.
 */
export function useOperationMutation<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options: MutationOptions<Data, Variables> = {},
  marks: ChangeMarks<Data, Variables> = noMarks,
) {
  const client = useApolloClient();
  const latest = useLatest(options);
  const [progress, setProgress] = useState<Progress<Data>>({ loading: false });
  const lastCall = useRef(0);
  const isMounted = useIsMounted();

  /** Rejects when it fails, unless there's an `onError` to tell. An empty answer says that its session has ended. */
  const run = useCallback(
    async (call: MutationOptions<Data, Variables> = {}): Promise<Answer<Data>> => {
      const { onCompleted, onError, ...change } = { ...latest.current, ...call };
      const thisCall = ++lastCall.current;
      setProgress({ loading: true });
      const answer = await make(client, document, change, marks);
      if (thisCall === lastCall.current) setProgress({ ...answer, loading: false });
      if (answer.data && marks.isForStrangers && !isMounted()) return {};

      if (!answer.error) {
        if (answer.data !== undefined) onCompleted?.(answer.data);
      } else if (onError) onError(answer.error);
      else throw answer.error;
      return answer;
    },
    [client, document, latest, marks, isMounted],
  );

  return [run, progress] as const;
}

type Change<Data, Variables extends OperationVariables> = Omit<MutationOptions<Data, Variables>, keyof Callbacks<Data>>;

/** Never rejects. */
async function make<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  document: Operation<Data, Variables>,
  { variables = {} as Variables, context = {}, update, ...change }: Change<Data, Variables>,
  marks: ChangeMarks<Data, Variables>,
): Promise<Answer<Data>> {
  const {
    secret,
    repeatable,
    refusal,
    carriesFile,
    makesOld = [],
    awaitsRefetch,
    isBackground,
    isForStrangers,
    trace,
  } = marks;
  const send = async () => {
    const { data } = await client.mutate({
      mutation: document,
      variables,
      update,
      context: { ...context, repeatable, refusal, carriesFile },
      ...change,
      ...(secret && { fetchPolicy: 'no-cache' }),
    } as never);
    return data as Data;
  };

  const checkSession = watchSession();
  try {
    const startTrace = trace && (() => trace(variables, client, context));
    const { data, wasLost } = await makeOnce(document, variables, send, startTrace);
    if (wasLost) update?.(client.cache, { data }, { variables, context });
    const refetched = refetchAfterEdits(client, makesOld);
    if (awaitsRefetch) await refetched.then(checkSession);
    return { data };
  } catch (problem) {
    const error = problem as ErrorLike;
    const outcome = outcomeOf(error);
    if (outcome === 'abandoned') return {};
    if (outcome === 'ended' && !isForStrangers) {
      if (!isBackground) Emitter.emit('onSessionEnd');
      return {};
    }
    // It may have been made all the same, and a refusal tells that the screen shows something old.
    void refetchAfterEdits(client, makesOld);
    return { error };
  }
}

const activeQueries = (client: ApolloClient, documents: DocumentNode[]) =>
  [...client.getObservableQueries('active')].filter(
    ({ options }) => documents.includes(options.query) && options.fetchPolicy !== 'cache-only',
  );

/**
 * Asks these queries again, wherever a screen shows them. Apollo's own refetch would also send those that are skipped,
 * such as the cart of a logged-out shopper.
 */
export const refetchActive = (client: ApolloClient, documents: DocumentNode[]) =>
  Promise.allSettled(activeQueries(client, documents).map(refetchAnew));

/** The same, but only those that have failed. */
export const refetchFailed = (client: ApolloClient, documents: DocumentNode[]) =>
  Promise.allSettled(
    activeQueries(client, documents)
      .filter((query) => query.getCurrentResult().error)
      .map(refetchAnew),
  );

/** Apollo hands an edit of the cache to its queries one timer later, and not at all to one that is asking by then. */
export async function refetchAfterEdits(client: ApolloClient, documents: DocumentNode[]) {
  await new Promise((resolve) => setTimeout(resolve));
  await refetchActive(client, documents);
}

/** An equal request that is under way may have left before the change: its answer isn't shared. */
function refetchAnew(query: ReturnType<ApolloClient['getObservableQueries']> extends Set<infer Query> ? Query : never) {
  const { context } = query.options;
  query.options.context = { ...context, queryDeduplication: false };
  const asked = query.refetch();
  query.options.context = context;
  return asked;
}
