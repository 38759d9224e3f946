/*
 * Prints masked variables and response with the time since the request got here, which includes
 * waiting in later links; a thrown error prints nothing.
 */
import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

/**
 * Matches anywhere in a key, except for `code`: `postcode` stays readable.
 */
const secret = /password|token|^code$|card|document|cvv/i;

/**
 * Undefined becomes null first, because `JSON.parse` would throw on it.
 */
export const redacted = (value: unknown) =>
  JSON.parse(JSON.stringify(value ?? null, (key, inner) => (inner !== null && secret.test(key) ? '***' : inner)));

/** In development, logs every operation and its response to the console. */
export const logLink = new ApolloLink((operation, forward) => {
  const start = Date.now();
  const { operationType, operationName, variables } = operation;
  return forward(operation).pipe(
    tap((response) => {
      console.groupCollapsed(`${operationType} ${operationName} ${Date.now() - start} ms`);
      console.log(redacted(variables));
      console.log(redacted(response));
      console.groupEnd();
    }),
  );
});
