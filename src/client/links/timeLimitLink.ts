import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

export const TIME_LIMIT = 15_000;
/** Giving up on a mutation doesn't undo it, but afterwards the app can find out whether it was carried out. */
export const MUTATION_TIME_LIMIT = 60_000;

/** Makes a request that hangs fail as if its response had been lost. */
const limit = (first: number) => new ApolloLink((operation, forward) => forward(operation).pipe(timeout({ first })));

export const timeoutLink = limit(TIME_LIMIT);

/** An upload may take as long as the network needs. */
const mutationTimeLimitLink = ApolloLink.split(
  (operation) => !operation.getContext().carriesFile,
  limit(MUTATION_TIME_LIMIT),
);

export const timeLimitLink = ApolloLink.split(
  ({ operationType }) => operationType === 'query',
  timeoutLink,
  mutationTimeLimitLink,
);
