import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { ErrorLike } from '@apollo/client';
import { readTokens } from './tokens';
import { translate, type TranslationKey } from '@/translations';

export interface ServerSideError {
  message: string;
  extensions?: { code?: string; exception?: { name?: string; code?: string } };
}

/** What the back end has to say about a failed operation; empty when it didn't say anything. */
export function errorList(error: unknown): readonly ServerSideError[] {
  const errors = CombinedGraphQLErrors.is(error) ? error.errors : ServerError.is(error) && errorsOf(error.bodyText);
  // Whatever comes in place of a list of records says nothing.
  if (!Array.isArray(errors)) return [];
  return errors
    .filter((each) => each && typeof each === 'object')
    .map((each) => ({ ...each, message: each.message ?? '' }));
}

function errorsOf(body: string): unknown {
  try {
    return JSON.parse(body).errors;
  } catch {
    return undefined;
  }
}

/** The kind of the failure, as "InvalidPasswordError". */
export const exceptionName = (error: unknown) =>
  errorList(error).find(({ extensions }) => extensions?.exception?.name)?.extensions?.exception?.name;

/** What may be shown to the shopper: the words of a failed transport are not. */
export const serverMessage = (error: unknown) => errorList(error)[0]?.message || undefined;

/** The code of an answer that said no. */
export const REFUSED = 'REFUSED';

const loginCodes = ['invalid_token', 'UNAUTHENTICATED'];

/**
 * What became of a request that didn't succeed:
 * - `refused`: its answer says no, in words of its own;
 * - `failed`: the back end answered with an error, and did nothing;
 * - `lost`: nobody heard an answer. It may have been done, or be done yet;
 * - `ended`: the session is over, or the back end wants one and there's none. Ask right after the failure;
 * - `abandoned`: nobody waits for it any more, as after a logout.
 */
export function outcomeOf(error: unknown): 'refused' | 'failed' | 'lost' | 'ended' | 'abandoned' {
  const { name } = (error ?? {}) as Partial<ErrorLike>;
  if (name === 'AbortError') return 'abandoned';
  if (name === 'SessionEnded') return 'ended';
  const codes = errorList(error).map(({ extensions }) => extensions?.code ?? '');
  // An error of the back end's own is an answer under any HTTP status.
  if (!codes.length && !CombinedGraphQLErrors.is(error)) return 'lost';
  if (codes.includes(REFUSED)) return 'refused';
  return !readTokens().token && codes.some((code) => loginCodes.includes(code)) ? 'ended' : 'failed';
}

/** A change got lost that the next try looks for before it's sent again. */
export const unknownOutcome = () =>
  Object.assign(new Error('Nobody knows whether it was done'), { name: 'UnknownOutcome' });

/** What to tell where the words of an error aren't for the shopper: only the reason of a refusal is. */
export function unexpectedText(error?: unknown, otherwise: TranslationKey = 'errors.unexpected') {
  const reason = outcomeOf(error) === 'refused' && serverMessage(error);
  const isLookedFor = (error as ErrorLike | undefined)?.name === 'UnknownOutcome';
  return reason || translate(isLookedFor ? 'errors.unknown_outcome' : otherwise);
}

/** What to tell of a request that didn't succeed, in the back end's own words where it gave some. */
export const failureText = (error: unknown) => serverMessage(error) || unexpectedText(error);
