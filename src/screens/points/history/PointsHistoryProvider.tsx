/*
 * Loads the first page of ten events and shares it, with the states of the query, through a
 * context.
 */
import type { ReactNode } from 'react';
import { usePointsHistoryPaginatedQuery } from '@/api';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';
import { useGlobalPoints } from '../GlobalPointsProvider';

/**
 * Without a login the query is skipped and the refresh states are left out, so the events are an
 * empty array. Errors go to the handler shared by the points screens.
 */
function useEvents() {
  const { isLoggedIn } = useConsumer();
  const { onError } = useGlobalPoints();
  const query = usePointsHistoryPaginatedQuery({ variables: { page: 1, pageSize: 10 }, skip: !isLoggedIn, onError });

  return {
    events: query.data?.getPointsHistory?.items ?? [],
    ...listStates(query),
    ...(isLoggedIn && refreshStates(query)),
  };
}

export const [PointsHistoryContext, usePointsHistory] =
  requiredContext<ReturnType<typeof useEvents>>('PointsHistoryProvider');

export const PointsHistoryProvider = ({ children }: { children: ReactNode }) => (
  <PointsHistoryContext value={useEvents()}>{children}</PointsHistoryContext>
);
