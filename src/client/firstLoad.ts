import { NetworkStatus } from '@apollo/client';
import type { QueryResult } from './queries';

export type QueryState = Pick<QueryResult<unknown, never>, 'data' | 'error' | 'networkStatus'>;

/** Nothing to show yet, and an answer is on its way: also during a second try. */
export const isAwaited = ({ data, networkStatus }: QueryState) => !data && networkStatus < NetworkStatus.ready;

/** Nothing to show, because it failed. A refresh that fails leaves its data. */
export const hasFailed = ({ data, error }: QueryState) => !data && error !== undefined;
