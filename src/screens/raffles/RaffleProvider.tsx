/*
 * Loads the raffles of the shopper's favorite unit and shares them through a context, so the
 * components below the provider use one query result. The hook runs inside the provider and
 * returns the list, its loading states and a handler that opens a raffle's detail.
 */
import type { ReactNode } from 'react';
import { useGetRecentAndOngoingRafflesQuery } from '@/api';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

/** Fetches the recent and ongoing raffles of the shopper's unit. */
function useRaffles() {
  const { navigate } = useNavigator();
  const unit_id = useConsumer().favoriteUnit?.id_erp ?? '';
  const { showUnexpectedWarning } = useSnackBar();
  // Without a unit the query is skipped, so its data stays undefined and the list of raffles is
  // empty.
  const query = useGetRecentAndOngoingRafflesQuery({
    variables: { unit_id },
    fetchPolicy: 'no-cache',
    skip: !unit_id,
    onError: showUnexpectedWarning,
  });

  // The refresh states need a unit, because a refetch in Apollo Client runs even while its query
  // is skipped.
  return {
    raffles: query.data?.getRecentAndOngoingRaffles.filter((raffle) => raffle !== null) ?? [],
    states: { ...listStates(query), ...(unit_id ? refreshStates(query) : undefined) },
    onBannerClick: ({ _id: id }: { _id: string }) => navigate('raffle_detail', { id }),
  };
}

export const [RaffleContext, useRaffle] = requiredContext<ReturnType<typeof useRaffles>>('RaffleProvider');

export const RaffleProvider = ({ children }: { children: ReactNode }) => (
  <RaffleContext value={useRaffles()}>{children}</RaffleContext>
);
