import { useState } from 'react';
import { SalesType, useAppHighlightedOfferQuery, useAppSalesQuery, usePaginatedSalesQuery } from '@/api';
import { hasFailed } from '@/client/queryProgress';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { offerListOf } from '../offerList';
import { useOffersFilters } from '../useOffersFilters';
import { useSearchEvent } from '../useSearchEvent';

/** A selection of no more offers is filled up with related ones. */
const SMALL = 6;

export function useOffersSchedule() {
  const { params, navigate, replace } = useNavigator<'offers_schedule'>();
  const { scheduleId, campaignId, omniCampaignId, highlightedOfferId } = params;
  const unit = useSelectedUnit()[0]?.id_erp;
  const [search, setSearch] = useState<string | null>(null);
  const [isActivatable, setIsActivatable] = useState(false);
  const [isEmpty, setIsEmpty] = useState(false);
  const { variables, hasTypeFilter, filters, handleApplyFilters } = useOffersFilters();
  const sendSearchEvent = useSearchEvent(search);
  const isNarrowed = Boolean(search) || hasTypeFilter;
  const common = { unit, page: 1, activatable: false };

  const main = usePaginatedSalesQuery({
    variables: {
      ...common,
      pageSize: 10,
      offersScheduleId: scheduleId,
      campaignId,
      omniCampaignId,
      highlightedOfferId,
      search,
      ...variables,
    },
    skip: !unit || !(scheduleId || campaignId || omniCampaignId || highlightedOfferId),
    onCompleted(data) {
      if (!isNarrowed && !data.appSales?.records) setIsEmpty(true);
      if (data.appSales?.appSales?.[0]?.activatable) setIsActivatable(true);
      sendSearchEvent(data);
    },
  });
  const list = offerListOf(main);
  // A further page that fails is no reason: it's asked again at the end of the list.
  const givesWay = isEmpty || hasFailed(list);

  // Only while it shows: `replace` takes the screen that is on top.
  useOnFocus(() => {
    if (givesWay) replace('club_offers', { type: SalesType.general });
  }, [givesWay]);

  // From the cache, so that a tap on a heart or an activation shows.
  const related = useAppSalesQuery({
    variables: {
      ...common,
      pageSize: 4,
      relatedOffersScheduleId: scheduleId,
      relatedCampaignId: campaignId,
      relatedOmniCampaignId: omniCampaignId,
      relatedHighlightedOfferId: highlightedOfferId,
    },
    skip: !list.records || list.records > SMALL || isNarrowed,
  });
  const highlights = useAppHighlightedOfferQuery({
    variables: { appHighlightedOfferId: highlightedOfferId },
    skip: !highlightedOfferId,
  });

  return {
    params,
    list,
    isNarrowed,
    relatedOffers: related.data?.appSales?.appSales ?? [],
    isLoadingRelated: related.loading,
    title: highlights.data?.appHighlightedOffer?.displayTitle,
    filters,
    onApplyFilters: handleApplyFilters,
    onSearch: setSearch,
    goToOffersPage: () =>
      isActivatable
        ? navigate('offers_activated', { type: 'activatable' })
        : navigate('club_offers', { type: SalesType.general }),
  };
}
