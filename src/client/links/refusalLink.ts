import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { REFUSED } from '../errors';
import { refusedIfEmpty } from '../refusal';

/**
 * Turns a response that refuses a change into a GraphQL error with the reason, so that nothing mistakes it for success.
 */
export const refusalLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'mutation') return forward(operation);
  const refusal: (response: unknown) => string | undefined = operation.getContext().refusal ?? refusedIfEmpty;
  return forward(operation).pipe(
    map((response) => {
      if (response.errors?.length) return response;
      const message = refusal(Object.values(response.data ?? {})[0]);
      return message === undefined
        ? response
        : { data: response.data, errors: [{ message, extensions: { code: REFUSED } }] };
    }),
  );
});
