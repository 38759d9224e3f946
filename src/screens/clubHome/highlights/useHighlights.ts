/*
 * Loads a highlight in two steps: first the highlight of the selected unit, then the first page of
 * its offers, which needs the id from the first answer. Both results are merged into one value
 * that is null unless picture and offers are present. The hook also reports impressions and
 * presses, and opens the list of offers.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTrackUserClick } from '@/analytics/useTrackUserClick';
import { ClickTargetType, HighlightedOfferType, useAppHighlightedOfferQuery, useAppSalesQuery } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';

/**
 * Each kind reads its picture from a different field of the same record, and asks for as many
 * offers as its view has room for.
 */
const variants = {
  [HighlightedOfferType.DEFAULT]: { image: 'iconImage', pageSize: 5 },
  [HighlightedOfferType.EXPANDED]: { image: 'bannerImage', pageSize: 2 },
} as const;

/** Fetches the unit's highlight of this kind with its first offers. Without a picture or offers, it's null. */
export function useHighlights(kind: HighlightedOfferType) {
  const unit = useSelectedUnit()[0]?.id_erp;
  const { image: imageField, pageSize } = variants[kind];
  const { trackUserClick } = useTrackUserClick();
  const { navigate } = useNavigator();

  const highlightQuery = useAppHighlightedOfferQuery({
    variables: { unitErpId: unit, type: kind },
    skip: !unit,
    fetchPolicy: 'no-cache',
  });
  const found = highlightQuery.data?.appHighlightedOffer;
  const id = found?.id ?? '';
  const sales = useAppSalesQuery({
    variables: { page: 1, pageSize, unit, activatable: false, highlightedOfferId: id },
    skip: !id || !unit,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-and-network',
  });

  // The list can contain null entries, which must go before the offers are counted.
  const offers = sales.data?.appSales?.appSales?.filter((offer) => offer !== null) ?? [];
  const image = found?.[imageField];
  const highlight = image && offers.length ? { name: found.displayTitle, image, offers } : null;

  // An effect event sees the latest id without being a dependency, so a new id alone doesn't run
  // the effect again.
  const track = useEffectEvent((clickTargetType: ClickTargetType) =>
    trackUserClick({ clickTargetId: id, clickTargetType }),
  );
  const offerCount = highlight ? offers.length : 0;
  // Reports the impression when the count changes from 0 to, say, 2. Renders with the same count
  // report nothing.
  useEffect(() => {
    if (offerCount) track(ClickTargetType.HIGHLIGHTED_OFFERS_IMPRESSION);
  }, [offerCount]);

  return {
    highlight,
    /** A highlight may still arrive: a placeholder keeps the content below from moving then. */
    isLoading: highlightQuery.loading || (Boolean(image) && sales.loading),
    onHighlightPress: () => {
      trackUserClick({ clickTargetId: id, clickTargetType: ClickTargetType.HIGHLIGHTED_OFFERS });
      navigate('offers_schedule', { highlightedOfferId: id });
    },
  };
}
