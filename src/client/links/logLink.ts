import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

const secret = /password|token|^code$|card|document|cvv/i;

export const blanked = (value: unknown) =>
  JSON.parse(JSON.stringify(value ?? null, (key, inner) => (inner !== null && secret.test(key) ? '***' : inner)));

/** For development: every operation with its answer in the console. */
export const logLink = new ApolloLink((operation, forward) => {
  const start = Date.now();
  const { operationType, operationName, variables } = operation;
  return forward(operation).pipe(
    tap((answer) => {
      console.groupCollapsed(`${operationType} ${operationName} ${Date.now() - start} ms`);
      console.log(blanked(variables));
      console.log(blanked(answer));
      console.groupEnd();
    }),
  );
});
