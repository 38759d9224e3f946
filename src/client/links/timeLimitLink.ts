import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

export const TIME_LIMIT = 15_000;

/** What hangs fails. */
export const limitedLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(timeout({ first: TIME_LIMIT })),
);

/** A mutation may take its time: giving up wouldn't undo it. */
export const timeLimitLink = ApolloLink.split(({ operationType }) => operationType === 'query', limitedLink);
