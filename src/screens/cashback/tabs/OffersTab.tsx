/*
 * Shows two groups of cashback offers for the selected unit, general ones and ones that can be
 * activated. Both come from the same query with a different flag, and the shimmer stays until
 * neither is in its initial loading. After that each group appears on its own if it has offers, so
 * one can be shown although the other failed. A retry or the empty state follows below.
 */
import { ScrollView } from 'react-native';
import { useAppSalesQuery } from '@/api';
import { isInitialLoading, retryOf } from '@/client/queryProgress';
import { Container } from '@/components/Container/Container';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { OffersDisplay } from '@/components/offers/OffersDisplay/OffersDisplay';
import { OffersListShimmer } from '@/components/offers/OffersListShimmer/OffersListShimmer';
import { useNavigator } from '@/hooks/useNavigator';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useSnackBar } from '@/hooks/useSnackBar';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';
import { EmptyState } from './EmptyState';

/**
 * The query waits for a unit with an id_erp. Until then it's skipped, and offers is undefined
 * unless the query still holds data.
 */
function useCashbackOffers(activatable: boolean, onError: () => void) {
  const [unit] = useSelectedUnit();
  const query = useAppSalesQuery({
    variables: {
      page: 1,
      pageSize: 12,
      activatable,
      types: ['cashback_absolute', 'cashback_percentage'],
      unit: unit?.id_erp,
    },
    skip: !unit?.id_erp,
    onError,
  });
  const result = query.data?.appSales;
  // Zero records give undefined, which hides the whole group with its title. If records are
  // counted but the list itself is null, the group gets an empty array.
  return { ...query, offers: result?.records ? (result.appSales ?? []) : undefined };
}

export function OffersTab() {
  const { navigate } = useNavigator();
  const { showUnexpectedWarning } = useSnackBar();
  const general = useCashbackOffers(false, showUnexpectedWarning);
  const activatable = useCashbackOffers(true, showUnexpectedWarning);
  // The retry is checked before the empty state, because a failed query can also leave its offers
  // undefined, and that must not read as "there are no offers".
  const retry = retryOf(general, activatable);
  const openOffer = (id: string) => navigate('offers_product_details', { id });

  // The content grows to the height of the screen, so that a short content can use all of it.
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Container {...readingColumn} flexGrow={1} pt="t4" pb="t10" gap="t6">
        {isInitialLoading(general) || isInitialLoading(activatable) ? (
          <OffersListShimmer length={2} imageSize={146} pl="t4" />
        ) : (
          <>
            {general.offers && (
              <OffersDisplay
                title={translate('screen.cashback_main.tabs.offers.general_offers_title')}
                offers={general.offers}
                onOfferClick={openOffer}
                onSeeMoreClick={() => navigate('club_offers', { type: 'general', cashback: true })}
              />
            )}
            {activatable.offers && (
              <OffersDisplay
                title={translate('screen.cashback_main.tabs.offers.activatable_offers_title')}
                offers={activatable.offers}
                onOfferClick={openOffer}
                onSeeMoreClick={() => navigate('offers_activated', { type: 'activatable', cashback: true })}
              />
            )}
            {retry ? (
              <TryAgain compact onPress={retry} />
            ) : (
              !general.offers && !activatable.offers && <EmptyState tab="offers" />
            )}
          </>
        )}
      </Container>
    </ScrollView>
  );
}
