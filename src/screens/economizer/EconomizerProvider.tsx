import type { ReactNode } from 'react';
import { useEconomizometerPurchasesPaginatedQuery, useEconomizometerQuery } from '@/api';
import type { PurchaseFragment } from '@/api/types.generated';
import { hasFailed, isFetchingMore } from '@/client/queryProgress';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

/** Fetches the total savings from club prices, and the purchases behind them. */
function useSavings() {
  const { isLoggedIn } = useConsumer();
  const { navigate } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const totals = useEconomizometerQuery({
    skip: !isLoggedIn,
    notifyOnNetworkStatusChange: true,
    onError: () => showSnackbar(translate('screen.economizer.error'), 'danger'),
  });
  const economizerData = totals.data?.economizometer;
  const skip = !economizerData?.num_purchases;
  const pages = useEconomizometerPurchasesPaginatedQuery({ variables: { page: 1, pageSize: 10 }, skip });
  const isFetchingMorePurchases = isFetchingMore(pages);

  return {
    economizerData,
    purchases: pages.data?.economizometerPurchases?.purchases ?? [],
    loading: totals.loading || (pages.loading && !isFetchingMorePurchases),
    isFailed: hasFailed(totals) || hasFailed(pages),
    isFetchingMorePurchases,
    onFetchNextPurchasesPage: pages.fetchNextPage,
    hasPageFailed: pages.hasPageFailed,
    onItemPress: ({ purchase_id: id }: PurchaseFragment) => navigate('economizer_details', { id }),
    onRefreshScreen() {
      void totals.refetch();
      if (!skip) void pages.refetch();
    },
  };
}

export const [EconomizerContext, useEconomizer] = requiredContext<ReturnType<typeof useSavings>>('EconomizerProvider');

export const EconomizerProvider = ({ children }: { children: ReactNode }) => (
  <EconomizerContext value={useSavings()}>{children}</EconomizerContext>
);
