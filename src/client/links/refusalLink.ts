import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { REFUSED } from '../errors';

/** An answer that says no becomes a GraphQL error with the back end's reason, so that nothing takes it for done. */
export const refusalLink = new ApolloLink((operation, forward) => {
  const refusal: ((data: unknown) => string | undefined) | undefined = operation.getContext().refusal;
  if (!refusal) return forward(operation);
  return forward(operation).pipe(
    map((answer) => {
      if (answer.errors?.length) return answer;
      const message = refusal(answer.data);
      return message === undefined
        ? answer
        : { data: answer.data, errors: [{ message, extensions: { code: REFUSED } }] };
    }),
  );
});
