import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { ErrorLike } from '@apollo/client';
import { readTokens } from './tokens';
import { translate, type TranslationKey } from '@/translations';

export interface ServerSideError {
  message: string;
  extensions?: { code?: string; exception?: { name?: string; code?: string } };
}

/** What the back end has to say about a failed operation; empty when it didn't say anything. */
export function errorList(error: ErrorLike | undefined): readonly ServerSideError[] {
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
export const exceptionName = (error: ErrorLike | undefined) =>
  errorList(error).find(({ extensions }) => extensions?.exception?.name)?.extensions?.exception?.name;

/** What may be shown to the shopper: the words of a failed transport are not. */
export const serverMessage = (error: unknown) => errorList(error as ErrorLike)[0]?.message || undefined;

/** The answer to a change got lost, and the back end couldn't be asked what became of it. */
export const unknownOutcome = () =>
  Object.assign(new Error('Nobody knows whether it was done'), { name: 'UnknownOutcome' });

export const isOutcomeUnknown = (error: ErrorLike | undefined) => error?.name === 'UnknownOutcome';

/** The code of an answer that said no. */
export const REFUSED = 'REFUSED';

const reasonOfRefusal = (error: unknown) =>
  errorList(error as ErrorLike).find(({ extensions }) => extensions?.code === REFUSED)?.message;

/** An answer came, and said no. */
export const isRefusal = (error: ErrorLike | undefined) => reasonOfRefusal(error) !== undefined;

/** What to tell where the words of an error aren't for the shopper: only the reason of a refusal is. */
export const unexpectedText = (error?: unknown, otherwise: TranslationKey = 'errors.unexpected') =>
  reasonOfRefusal(error) ||
  translate(isOutcomeUnknown(error as ErrorLike | undefined) ? 'errors.unknown_outcome' : otherwise);

/** What to tell of a request that didn't succeed: the words of its error, else its answer's `message`. */
export const failureText = (error: unknown, message?: string | null) =>
  serverMessage(error) || message || unexpectedText(error);

/** The back end was not reached or gave no proper answer: trying again may help. */
export const isTransportError = (error: ErrorLike | undefined) =>
  error !== undefined && !CombinedGraphQLErrors.is(error) && error.name !== 'SessionEnded';

/** Nobody heard the back end's own answer, as when a gateway stopped waiting: it may still be at work. */
export const isAnswerLost = (error: ErrorLike | undefined) =>
  isTransportError(error) && !(ServerError.is(error) && error.statusCode <= 500);

const loginCodes = ['invalid_token', 'UNAUTHENTICATED'];

/** The back end has ended the session, or wants one that was there when the screen opened. */
export const hasSessionEnded = (error: ErrorLike | undefined) =>
  error?.name === 'SessionEnded' ||
  (!readTokens().token && errorList(error).some(({ extensions }) => loginCodes.includes(extensions?.code ?? '')));
