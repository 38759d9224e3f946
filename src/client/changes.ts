import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { equal } from '@wry/equality';
import { outcomeOf, unknownOutcome } from './errors';
import type { Marks, Operation, RequestContext } from './operations';
import { abandoned, sessionEnded, shopperChanges } from './session';

/** What a change answers: the value of its one field. */
type Answered<Data> = Data[keyof Data];

/** What a module tells about a change that it makes at the back end, so that no screen has to know. */
export interface ChangeMarks<Data, Variables> extends Marks {
  /** The back end's reason where the answer says no, '' where it gives none, undefined for what was done. */
  refusal?: (answer: Answered<Data>) => string | undefined;
  /** Queries that show what it changes: where a screen shows them, they are asked again, whatever came of it. */
  makesOld?: DocumentNode[];
  /** It counts as done only once those have been asked again. */
  awaitsRefetch?: boolean;
  /** A file travels with it, so that sending it may take long. */
  carriesFile?: boolean;
  /** Nobody pressed for it: the end of a session isn't told, and asks for no login. */
  isBackground?: boolean;
  /**
   * A step to a login, which needs none: there "not logged in" is an error like any other, such as a wrong password.
   * Its answer counts only while the form that asked is there.
   */
  isForStrangers?: boolean;
  /**
   * For a change that must not be made twice, whose answer may get lost. It notes, before the change is sent, what it
   * has to compare, and gives the way to find out afterwards: the answer that was lost, or undefined if there's no sign
   * of it. That way rejects when it can't be known. With nothing to compare there's no trace.
   */
  trace?: (variables: Variables, client: ApolloClient, context: RequestContext) => Trace<Data> | undefined;
}

/** An answer in words must be judged, so a module can't forget to say how. */
export type DemandedMarks<Data, Variables> = [keyof NonNullable<Answered<Data>> & ('message' | 'success')] extends [
  never,
]
  ? [marks?: ChangeMarks<Data, Variables>]
  : [marks: ChangeMarks<Data, Variables> & { refusal: unknown }];

type Trace<Data> = () => Promise<Data | undefined>;

interface Doubt {
  variables: unknown;
  findOut: Trace<unknown>;
}

/** By operation: the last change whose answer got lost and of which there's no sign yet. It may still be done. */
const doubts = new Map<DocumentNode, Doubt>();

/** How the last session ended; a new record each time. */
let lastEnd: { how?: string } = {};
shopperChanges.subscribe((change) => {
  doubts.clear();
  if (change !== 'login') lastEnd = { how: change };
});

/** Gives a check that throws once the session of the moment is over: whoever is there by then didn't ask for anything. */
export function watchSession() {
  const earlierEnd = lastEnd;
  return () => {
    if (lastEnd !== earlierEnd) throw lastEnd.how === 'expiry' ? sessionEnded() : abandoned();
  };
}

/** So long a shopper waits to hear what became of a lost answer. */
const PATIENCE = 20_000;

const inTime = <Value>(asked: Promise<Value>) =>
  new Promise<Value>((resolve, reject) => {
    const timer = setTimeout(() => reject(unknownOutcome()), PATIENCE);
    asked.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/**
 * Sends a change, and after a lost answer looks for what became of it. Without a sign of it, the next try of the same
 * change looks again before it sends.
 */
export async function makeOnce<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  variables: Variables,
  send: () => Promise<Data>,
  startTrace: (() => Trace<Data> | undefined) | undefined,
): Promise<{ data: Data; wasLost?: boolean }> {
  const checkSession = watchSession();
  const doubt = doubts.get(document);
  const isSecondTry = equal(doubt?.variables, variables);
  // To a new trace, what the first try has done would be what was there before.
  const findOut = isSecondTry ? (doubt?.findOut as Trace<Data>) : startTrace?.();

  const look = async (findOut: Trace<Data>) => {
    const found = await inTime(findOut()).then(
      (data) => ({ data }),
      () => undefined,
    );
    checkSession();
    if (!found) throw unknownOutcome();
    if (found.data !== undefined) doubts.delete(document);
    return found.data;
  };

  if (isSecondTry && findOut) {
    const data = await look(findOut);
    if (data !== undefined) return { data, wasLost: true };
  }
  try {
    const data = await send();
    doubts.delete(document);
    return { data };
  } catch (error) {
    checkSession();
    const isLost = outcomeOf(error) === 'lost';
    // What refuses a second try may be that the first was done meanwhile.
    if (!findOut || !(isLost || isSecondTry)) throw error;
    if (isLost) doubts.set(document, { variables, findOut });
    const data = await look(findOut);
    if (data === undefined) throw isLost ? unknownOutcome() : error;
    return { data, wasLost: true };
  }
}
