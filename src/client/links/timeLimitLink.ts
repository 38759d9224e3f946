import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

export const TIME_LIMIT = 15_000;
/** Giving a change up doesn't undo it, but what became of it can then be found out. */
export const CHANGE_TIME_LIMIT = 60_000;

/** What hangs fails, as if its answer had got lost. */
const limit = (first: number) => new ApolloLink((operation, forward) => forward(operation).pipe(timeout({ first })));

export const limitedLink = limit(TIME_LIMIT);

/** A file may be on its way for as long as the network needs. */
const changesLink = ApolloLink.split((operation) => !operation.getContext().carriesFile, limit(CHANGE_TIME_LIMIT));

export const timeLimitLink = ApolloLink.split(
  ({ operationType }) => operationType === 'query',
  limitedLink,
  changesLink,
);
