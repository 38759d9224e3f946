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
  /** To more offers of the kind. */
  onClick: (kind: OffersKind) => void;
  responsiveProperties: ReturnType<typeof useOffersPerRow>;
  hideGeneralView: boolean;
  /** Asks again for all rows that failed. Present when the general offers are among them. */
  retry?: () => Promise<unknown>;
}

export const [OffersViewContext, useOffersView] = requiredContext<OffersView>('OffersViewProvider');

const asked = {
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
    variables: { page: 1, unit, types: listedTypes, ...asked[kind] },
    skip: !unit || skip,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const found = query.data?.appSales;
  return { ...query, data: found, offers: found?.appSales ?? [] };
}

/** Asks for the offers of all rows, so that they show together. */
export function OffersViewProvider({ children }: { children: ReactNode }) {
  const { isLoggedIn } = useConsumer();
  const { navigate } = useNavigator();
  const responsiveProperties = useOffersPerRow();
  const general = useOffers('general');
  const exclusive = useOffers('exclusive', !isLoggedIn);
  const activated = useOffers('activated');
  const flash = useOffers('flash');

  const all = [general, exclusive, activated, flash];

  // All rows come at once: React draws them in slices, between which scrolling goes on. Only the wait's end is put off.
  const isLoading = all.some(({ loading }) => loading);
  const wasLoading = useDeferredValue(isLoading);

  const value: OffersView = {
    shimmerHide: !isLoading && !wasLoading,
    list: {
      general: general.offers,
      exclusive: exclusive.offers,
      activated: activated.offers,
      // Its "see more" fills the same cached list with all flash offers.
      flash: flash.offers.slice(0, asked.flash.pageSize),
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
    // When all offers have to be activated, the general row would stand empty above them.
    hideGeneralView: !general.loading && Boolean(activated.data?.records) && !general.data?.records,
  };
  return <OffersViewContext value={value}>{children}</OffersViewContext>;
}
