import { useDeferredValue, type ReactNode } from 'react';
import { SalesType, SortingOptions, useAppSalesHomeQuery } from '@/api';
import type { AppSaleFragment, AppSalesHomeQueryVariables } from '@/api/types.generated';
import { hasFailed, retryOf } from '@/client/queryProgress';
import { listedTypes } from '@/components/offers/listedTypes';
import { useOffersPerRow } from '@/components/offers/OffersDisplay/OffersGrid';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

export type OffersKind = 'flash' | 'exclusive' | 'general' | 'activated';

interface OffersView {
  shimmerHide: boolean;
  list: Record<OffersKind, readonly AppSaleFragment[]>;
  /** Opens the list with more offers of this kind. */
  onClick: (kind: OffersKind) => void;
  responsiveProperties: ReturnType<typeof useOffersPerRow>;
  hideGeneralView: boolean;
  /** Refetches all rows that failed. Undefined unless the general offers are among them. */
  retry?: () => Promise<unknown>;
}

export const [OffersViewContext, useOffersView] = requiredContext<OffersView>('OffersViewProvider');

const queryVariables = {
  general: { pageSize: 12, personalized: false, activatable: false },
  exclusive: { pageSize: 5, personalized: true, activatable: false },
  activated: { pageSize: 12, activatable: true },
  flash: {
    pageSize: 2,
    personalized: false,
    activatable: false,
    isFlash: true,
    sortBy: SortingOptions.END_TIME_ASC,
  },
} satisfies Record<OffersKind, Omit<AppSalesHomeQueryVariables, 'page'>>;

function useOffers(kind: OffersKind, skip = false) {
  const unit = useConsumer().favoriteUnit?.id_erp;
  const query = useAppSalesHomeQuery({
    variables: { page: 1, unit, types: listedTypes, ...queryVariables[kind], listKey: 'home' },
    skip: !unit || skip,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const found = query.data?.appSales;
  return { ...query, data: found, offers: found?.appSales ?? [] };
}

/** Fetches the offers of all rows, so that they show together. */
export function OffersViewProvider({ children }: { children: ReactNode }) {
  const { isLoggedIn } = useConsumer();
  const { navigate } = useNavigator();
  const responsiveProperties = useOffersPerRow();
  const general = useOffers('general');
  const exclusive = useOffers('exclusive', !isLoggedIn);
  const activated = useOffers('activated');
  const flash = useOffers('flash');

  const all = [general, exclusive, activated, flash];

  // All rows show at once. Deferring the end of the loading state lets React render them in slices, so that scrolling
  // stays smooth.
  const isLoading = all.some(({ loading }) => loading);
  const wasLoading = useDeferredValue(isLoading);

  const value: OffersView = {
    shimmerHide: !isLoading && !wasLoading,
    list: {
      general: general.offers,
      exclusive: exclusive.offers,
      activated: activated.offers,
      flash: flash.offers,
    },
    onClick(kind) {
      if (kind === 'activated') return navigate('offers_activated', { type: 'activatable' });
      navigate('club_offers', {
        type: kind === 'exclusive' ? SalesType.personalized : SalesType.general,
        ...(kind === 'flash' && { flash: true }),
      });
    },
    retry: hasFailed(general) ? retryOf(...all) : undefined,
    responsiveProperties,
    // If all offers have to be activated, the general row would be empty.
    hideGeneralView: !general.loading && Boolean(activated.data?.records) && !general.data?.records,
  };
  return <OffersViewContext value={value}>{children}</OffersViewContext>;
}
