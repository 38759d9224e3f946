import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

export const TIME_LIMIT = 15_000;

/** A query that hangs fails. A mutation may take its time: giving up wouldn't undo it. */
export const timeLimitLink = new ApolloLink((operation, forward) =>
  operation.operationType === 'query' ? forward(operation).pipe(timeout({ first: TIME_LIMIT })) : forward(operation),
);
