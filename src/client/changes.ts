import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { equal } from '@wry/equality';
import { isRefusal, isTransportError, unknownOutcome } from './errors';
import type { Marks, Operation, RequestContext } from './operations';
import { abandoned, sessionEnded, shopperChanges } from './session';

/** What a module tells about a change that it makes at the back end, so that no screen has to know. */
export interface ChangeMarks<Data, Variables> extends Marks {
  /** For answers that may say no: the back end's reason, '' where it gives none, undefined for what was done. */
  refusal?: (data: Data) => string | undefined;
  /** Queries that show what it changes: where a screen shows them, they are asked again, whatever came of it. */
  makesOld?: DocumentNode[];
  /** It counts as done only once those have been asked again. */
  awaitsRefetch?: boolean;
  /** A file travels with it, so that sending it may take long. */
  carriesFile?: boolean;
  /** Nobody pressed for it: the end of a session isn't told, and asks for no login. */
  isBackground?: boolean;
  /**
   * For a change that must not be made twice, whose answer may get lost. It notes, before the change is sent, what it
   * has to compare, and gives the way to find out afterwards: the answer that was lost, or undefined if nothing was
   * done. That way rejects when it can't be known. With nothing to compare there's no trace.
   */
  trace?: (variables: Variables, client: ApolloClient, context: RequestContext) => TraceStart<Data>;
  /** The words of its answer don't tell whether it was made: after a refusal the trace decides. */
  isRefusalUnsure?: boolean;
}

type Trace<Data> = () => Promise<Data | undefined>;
type TraceStart<Data> = Trace<Data> | undefined | Promise<Trace<Data> | undefined>;

interface Doubt {
  variables: unknown;
  findOut: () => Promise<unknown>;
}

/** By operation: the last change of which nobody knows whether it was made. */
const doubts = new Map<DocumentNode, Doubt>();

/** How the last session ended or began; a new record each time. */
let turn: { end?: string } = {};
shopperChanges.subscribe((end) => {
  doubts.clear();
  turn = { end };
});

export const forgetDoubt = (document: DocumentNode) => void doubts.delete(document);

/** So long a shopper waits to hear what became of a lost answer. */
const PATIENCE = 20_000;

const inTime = <Value>(asked: Promise<Value>) =>
  new Promise<Value>((resolve, reject) => {
    const timer = setTimeout(() => reject(unknownOutcome()), PATIENCE);
    asked.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/**
 * Sends a change, and after a lost answer finds out what became of it. Where that can't be known, the next try of the
 * same change asks before it sends.
 */
export async function makeOnce<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  variables: Variables,
  send: () => Promise<Data>,
  startTrace: (() => TraceStart<Data>) | undefined,
  isRefusalUnsure = false,
): Promise<{ data: Data; wasLost?: boolean }> {
  const settle = async (findOut: Trace<Data>) => {
    try {
      const data = await inTime(findOut());
      doubts.delete(document);
      return data;
    } catch {
      doubts.set(document, { variables, findOut });
      throw unknownOutcome();
    }
  };

  const ownTurn = turn;
  const doubt = doubts.get(document);
  if (doubt && equal(doubt.variables, variables)) {
    const data = await settle(doubt.findOut as Trace<Data>);
    if (data !== undefined) return { data, wasLost: true };
  }

  // What leaves no trace is sent at once, so that its optimistic answer shows without a pause.
  const findOut = startTrace && (await startTrace());
  // Whoever is there by now didn't ask for it.
  if (turn !== ownTurn) throw turn.end === 'expiry' ? sessionEnded() : abandoned();
  try {
    return { data: await send() };
  } catch (error) {
    const isLost = isTransportError(error as Error);
    if (!findOut || !(isLost || (isRefusalUnsure && isRefusal(error as Error)))) throw error;
    const data = await (isLost ? settle(findOut) : inTime(findOut()).catch(() => undefined));
    if (data === undefined) throw error;
    return { data, wasLost: true };
  }
}
