import type { ReactNode } from 'react';
import { PURCHASE_FRAGMENT, useEconomizometerItemsPaginatedQuery } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

/** Reads a purchase from the cache, where the list of purchases has put it, and fetches its lines page by page. */
function usePurchase() {
  const { id = '' } = useNavigator<'economizer_details'>().params;
  const purchase = useCachedRecord(PURCHASE_FRAGMENT, { __typename: 'EconomizometerPurchase', purchase_id: id });
  const { isLoggedIn } = useConsumer();
  const { showUnexpectedWarning } = useSnackBar();
  const query = useEconomizometerItemsPaginatedQuery({
    skip: !isLoggedIn,
    variables: { purchaseId: id, page: 1, pageSize: 15 },
    onError: showUnexpectedWarning,
  });

  const { loadingMore, onGetMore, ...states } = listStates(query);
  return {
    details: {
      date: purchase?.date ?? '',
      unitName: purchase?.unit?.name ?? '',
      total: purchase?.total_spend ?? 0,
      discount: purchase?.total_discount ?? 0,
      items: query.data?.economizometerItems?.items ?? [],
    },
    isLoadingMore: loadingMore,
    onFetchMore: onGetMore,
    ...states,
    ...refreshStates(query),
  };
}

export const [EconomizerDetailsContext, useEconomizerDetails] =
  requiredContext<ReturnType<typeof usePurchase>>('EconomizerDetailsProvider');

export const EconomizerDetailsProvider = ({ children }: { children: ReactNode }) => (
  <EconomizerDetailsContext value={usePurchase()}>{children}</EconomizerDetailsContext>
);
