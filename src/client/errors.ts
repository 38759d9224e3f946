import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { ErrorLike } from '@apollo/client';
import { readTokens } from './tokens';
import { translate, type TranslationKey } from '@/translations';

export interface ServerSideError {
  message: string;
  path?: readonly (string | number)[];
  extensions?: { code?: string; exception?: { name?: string; code?: string } };
}

/** Returns the GraphQL errors of a failed operation; none after a network error. */
export function errorList(error: unknown): readonly ServerSideError[] {
  const errors = CombinedGraphQLErrors.is(error) ? error.errors : ServerError.is(error) && errorsOf(error.bodyText);
  // The body of an HTTP error can be anything.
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

/** Returns the back end's name for the error, such as "InvalidPasswordError". */
export const exceptionName = (error: unknown) =>
  errorList(error).find(({ extensions }) => extensions?.exception?.name)?.extensions?.exception?.name;

/** Returns the back end's own message, which may be shown to the shopper. Undefined after a network error. */
export const serverMessage = (error: unknown) => errorList(error)[0]?.message || undefined;

/** The code that `refusalLink` gives to a refusal. */
export const REFUSED = 'REFUSED';

const loginCodes = ['invalid_token', 'UNAUTHENTICATED'];

/**
 * Returns what became of a request that didn't succeed:
 * - `refused`: the response says no, and usually why;
 * - `failed`: the back end responded with an error and did nothing;
 * - `lost`: no GraphQL response arrived, or one with an error inside the result, which only comes after a mutation's
 *   change. The request may have been carried out, or may still be;
 * - `ended`: the session is over, or the request needs a login. Check right after the failure: a new login hides it;
 * - `abandoned`: nobody is waiting for the request any more, as after a logout.
 */
export function outcomeOf(error: unknown): 'refused' | 'failed' | 'lost' | 'ended' | 'abandoned' {
  const { name } = (error ?? {}) as Partial<ErrorLike>;
  if (name === 'AbortError') return 'abandoned';
  if (name === 'SessionEnded') return 'ended';
  const errors = errorList(error);
  const codes = errors.map(({ extensions }) => extensions?.code ?? '');
  // A GraphQL error is a response, whatever the HTTP status.
  if (!codes.length && !CombinedGraphQLErrors.is(error)) return 'lost';
  if (codes.includes(REFUSED)) return 'refused';
  if (!readTokens().token && codes.some((code) => loginCodes.includes(code))) return 'ended';
  // An HTTP error doesn't count as lost here: `retryLink` would repeat the query.
  const isInsideResult = CombinedGraphQLErrors.is(error) && errors.some(({ path }) => path && path.length > 1);
  return isInsideResult ? 'lost' : 'failed';
}

/**
 * Whether nothing that GraphQL could read arrived, as in a dead spot or from a gateway whose back end is down. Unlike
 * `lost`, it excludes errors inside a result.
 */
export const isUnanswered = (error: unknown) =>
  error !== undefined && !errorList(error).length && outcomeOf(error) === 'lost';

/** Creates the error of a lost mutation that may have been carried out. The next try checks again before sending. */
export const createUnknownOutcomeError = () =>
  Object.assign(new Error('The outcome of the mutation is unknown'), { name: 'UnknownOutcome' });

/** Returns the message for an error whose own text isn't meant for the shopper. Only a refusal's reason is. */
export function unexpectedText(error?: unknown, fallback: TranslationKey = 'errors.unexpected') {
  const reason = outcomeOf(error) === 'refused' && serverMessage(error);
  const isUnknown = (error as ErrorLike | undefined)?.name === 'UnknownOutcome';
  return reason || translate(isUnknown ? 'errors.unknown_outcome' : fallback);
}

/** Returns the message for a failed request: the back end's own if it gave one. */
export const failureText = (error: unknown) => serverMessage(error) || unexpectedText(error);
