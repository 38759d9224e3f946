/*
 * Loads the offers of one schedule, campaign or highlight, and decides what follows from the
 * result. An unfiltered list that is empty, or a list that failed, sends the user to the general
 * offers. A short unfiltered list triggers a second query for related offers. Search and filters
 * act on the main list alone.
 */
import { useState } from 'react';
import { SalesType, useAppHighlightedOfferQuery, useAppSalesQuery, usePaginatedSalesQuery } from '@/api';
import { hasFailed } from '@/client/queryProgress';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { offerListOf } from '../offerList';
import { useOffersFilters } from '../useOffersFilters';
import { useSearchEvent } from '../useSearchEvent';

/** A list of up to this many offers is followed by related ones. */
const SMALL_LIST = 6;

export function useOffersSchedule() {
  const { params, navigate, replace } = useNavigator<'offers_schedule'>();
  const { scheduleId, campaignId, omniCampaignId, highlightedOfferId } = params;
  const unit = useSelectedUnit()[0]?.id_erp;
  const [search, setSearch] = useState<string | null>(null);
  const [isActivatable, setIsActivatable] = useState(false);
  const { variables, hasTypeFilter, filters, handleApplyFilters } = useOffersFilters();
  const sendSearchEvent = useSearchEvent(search);
  // A changed sort order doesn't count, because it can't make a list empty.
  const isFiltered = Boolean(search) || hasTypeFilter;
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
    // The first offer stands for the whole list. The flag is only ever set, so a later search
    // without results doesn't change where `goToOffersPage` leads.
    onCompleted(data) {
      if (data.appSales?.appSales?.[0]?.activatable) setIsActivatable(true);
      sendSearchEvent(data);
    },
  });
  // `records` steers the rest: unfiltered, 0 leaves the screen, 1 to 6 load up to 4 related
  // offers, and 7 or more load none.
  const list = offerListOf(main);
  // Not if only a further page fails: that one is retried at the end of the list.
  const shouldLeave = (!isFiltered && list.data && !list.records) || hasFailed(list);

  // Only while focused: `replace` replaces the top screen.
  useOnFocus(() => {
    // Replacing keeps this screen out of the history, so going back doesn't return to an empty
    // list.
    if (shouldLeave) replace('club_offers', { type: SalesType.general });
  }, [shouldLeave]);

  // Reads through the cache, so that changed favourites and activations show.
  const related = useAppSalesQuery({
    variables: {
      ...common,
      pageSize: 4,
      relatedOffersScheduleId: scheduleId,
      relatedCampaignId: campaignId,
      relatedOmniCampaignId: omniCampaignId,
      relatedHighlightedOfferId: highlightedOfferId,
    },
    skip: !list.records || list.records > SMALL_LIST || isFiltered,
  });
  // Fetched for the title alone, so other schedules and campaigns have none.
  const highlights = useAppHighlightedOfferQuery({
    variables: { appHighlightedOfferId: highlightedOfferId },
    skip: !highlightedOfferId,
  });

  return {
    params,
    list,
    isFiltered,
    relatedOffers: related.data?.appSales?.appSales ?? [],
    isLoadingRelated: related.loading,
    title: highlights.data?.appHighlightedOffer?.displayTitle,
    filters,
    onApplyFilters: handleApplyFilters,
    onSearch: setSearch,
    // Activatable offers have a screen of their own; the rest lead to the general offers.
    goToOffersPage: () =>
      isActivatable
        ? navigate('offers_activated', { type: 'activatable' })
        : navigate('club_offers', { type: SalesType.general }),
  };
}
