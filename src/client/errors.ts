import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { ErrorLike } from '@apollo/client';
import { translate } from '@/translations';

export interface ServerSideError {
  message: string;
  extensions?: { code?: string; exception?: { name?: string; code?: string } };
}

/** What the back end has to say about a failed operation; empty when it didn't say anything. */
export function errorList(error: ErrorLike | undefined): readonly ServerSideError[] {
  if (CombinedGraphQLErrors.is(error)) return error.errors as readonly ServerSideError[];
  return ServerError.is(error) ? errorsOf(error.bodyText) : [];
}

function errorsOf(body: string): readonly ServerSideError[] {
  try {
    const { errors } = JSON.parse(body);
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}

/** The kind of the failure, as "InvalidPasswordError". */
export const exceptionName = (error: ErrorLike | undefined) =>
  errorList(error).find(({ extensions }) => extensions?.exception?.name)?.extensions?.exception?.name;

/** What may be shown to the shopper: the words of a failed transport are not. */
export const serverMessage = (error: unknown) => errorList(error as ErrorLike)[0]?.message || undefined;

/** What to tell of a request that didn't succeed: the words of its error, else its answer's `message`. */
export const failureText = (error: unknown, message?: string | null) =>
  serverMessage(error) || message || translate('errors.unexpected');

/** The back end was not reached or gave no proper answer: trying again may help. */
export const isTransportError = (error: ErrorLike | undefined) =>
  error !== undefined && !CombinedGraphQLErrors.is(error);
