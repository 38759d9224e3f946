import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { REFUSED } from '../errors';
import { anyAnswer } from '../refusal';

/** An answer to a change that says no becomes a GraphQL error with its reason, so that nothing takes it for done. */
export const refusalLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'mutation') return forward(operation);
  const refusal: (answer: unknown) => string | undefined = operation.getContext().refusal ?? anyAnswer;
  return forward(operation).pipe(
    map((answer) => {
      if (answer.errors?.length) return answer;
      const message = refusal(Object.values(answer.data ?? {})[0]);
      return message === undefined
        ? answer
        : { data: answer.data, errors: [{ message, extensions: { code: REFUSED } }] };
    }),
  );
});
