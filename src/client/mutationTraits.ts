import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { equal } from '@wry/equality';
import { outcomeOf, createUnknownOutcomeError } from './errors';
import type { Traits, Operation, RequestContext } from './operations';
import { createAbortError, createSessionEndedError, sessionEvents } from './session';

/** What a mutation returns: the value of its one field. */
type MutationPayload<Data> = Data[keyof Data];

/** What an operation's module declares about its mutation, so that no screen has to know. */
export interface MutationTraits<Data, Variables> extends Traits {
  /** Returns why the response refuses the change: '' if it gives no reason, undefined if the change was made. */
  refusal?: (response: MutationPayload<Data>) => string | undefined;
  /** Queries that show what it changes. Those on screen are refetched, whether or not it succeeded. */
  refetchQueries?: DocumentNode[];
  /** It completes only once those have been refetched. */
  awaitRefetchQueries?: boolean;
  /** It uploads a file, so it has no time limit. */
  carriesFile?: boolean;
  /** The app sends it by itself: if the session ends meanwhile, the shopper is neither told nor asked to log in. */
  isBackground?: boolean;
  /**
   * A step on the way to a login, so it needs none: "not logged in" is an ordinary error here, like a wrong password.
   * Its result counts only while the form that sent it is mounted.
   */
  isPreLogin?: boolean;
  /**
   * For a mutation that must not run twice although its response may get lost, or be null. It's called before sending
   * and notes what it needs for a comparison. The function that it returns finds out later whether the change was made:
   * it resolves with the missing response, or with undefined if there's no sign of the change, and rejects if it can't
   * tell. With nothing to compare, it returns undefined.
   */
  recovery?: (variables: Variables, client: ApolloClient, context: RequestContext) => Recovery<Data> | undefined;
}

/** A response with a message says in words whether it worked, so the types insist on a `refusal`. */
export type RequiredTraits<Data, Variables> = [
  keyof NonNullable<MutationPayload<Data>> & ('message' | 'success'),
] extends [never]
  ? [traits?: MutationTraits<Data, Variables>]
  : [traits: MutationTraits<Data, Variables> & { refusal: unknown }];

type Recovery<Data> = () => Promise<Data | undefined>;

interface LostMutation {
  variables: unknown;
  recover: Recovery<unknown>;
}

/**
 * By operation: the last mutation whose response was lost or null, without a sign of the change since. It may still be
 * carried out.
 */
const lostMutations = new Map<DocumentNode, LostMutation>();

/** How the last session ended. It's a new object each time, so that sessions can be told apart. */
let lastSessionEnd: { reason?: string } = {};
sessionEvents.subscribe((event) => {
  lostMutations.clear();
  if (event !== 'login') lastSessionEnd = { reason: event };
});

/** Returns a check that throws once the current session has ended: the next shopper didn't ask for this. */
export function watchSession() {
  const previousSessionEnd = lastSessionEnd;
  return () => {
    if (lastSessionEnd !== previousSessionEnd)
      throw lastSessionEnd.reason === 'expiry' ? createSessionEndedError() : createAbortError();
  };
}

/** The longest that a shopper waits, in ms, to learn whether a lost mutation was carried out. */
const RECOVERY_TIME_LIMIT = 20_000;

const withTimeLimit = <Value>(promise: Promise<Value>) =>
  new Promise<Value>((resolve, reject) => {
    const timer = setTimeout(() => reject(createUnknownOutcomeError()), RECOVERY_TIME_LIMIT);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/** Null in place of a result doesn't say whether the change was made. */
const isNullResponse = (error: unknown) =>
  CombinedGraphQLErrors.is(error) && Object.values(error.data ?? {}).some((result) => result === null);

/**
 * Sends a mutation and, if its response is lost or null, finds out whether it was carried out. If there's no sign of
 * it, the next try of the same mutation checks again before sending.
 */
export async function mutateOnce<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  variables: Variables,
  send: () => Promise<Data>,
  startRecovery: (() => Recovery<Data> | undefined) | undefined,
): Promise<{ data: Data; wasLost?: boolean }> {
  const checkSession = watchSession();
  const lostMutation = lostMutations.get(document);
  const isRetry = equal(lostMutation?.variables, variables);
  // A new recovery would mistake what the first try has done for the initial state.
  const recover = isRetry ? (lostMutation?.recover as Recovery<Data>) : startRecovery?.();

  const checkOutcome = async (recovery: Recovery<Data>) => {
    const found = await withTimeLimit(recovery()).then(
      (data) => ({ data }),
      () => undefined,
    );
    checkSession();
    if (!found) throw createUnknownOutcomeError();
    if (found.data !== undefined) lostMutations.delete(document);
    return found.data;
  };

  if (isRetry && recover) {
    const data = await checkOutcome(recover);
    if (data !== undefined) return { data, wasLost: true };
  }
  try {
    const data = await send();
    lostMutations.delete(document);
    return { data };
  } catch (error) {
    checkSession();
    const isLost = outcomeOf(error) === 'lost';
    const isUnclear = isLost || isNullResponse(error);
    // A second try may be refused because the first one was carried out meanwhile.
    if (!recover || !(isUnclear || isRetry)) throw error;
    if (isUnclear) lostMutations.set(document, { variables, recover });
    const data = await checkOutcome(recover);
    if (data === undefined) throw isLost ? createUnknownOutcomeError() : error;
    return { data, wasLost: true };
  }
}
