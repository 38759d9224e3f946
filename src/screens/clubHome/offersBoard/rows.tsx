/*
 * Defines one component for each kind of offers. They take their offers and handlers from useRow,
 * which reads the context of OffersViewProvider, and pass them to OffersDisplay. Each decides for
 * itself whether it renders anything, so the board can list them without checking.
 */
import { OffersDisplay } from '@/components/offers/OffersDisplay/OffersDisplay';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useOffersView, type OffersKind } from './OffersViewProvider';

/**
 * Binds the shared handlers to one kind: an offer opens its details, while "see more" opens the
 * list for that kind.
 */
function useRow(kind: OffersKind) {
  const { list, onClick } = useOffersView();
  const { navigate } = useNavigator();
  return {
    offers: list[kind],
    onOfferClick: (id: string) => navigate('offers_product_details', { id }),
    onSeeMoreClick: () => onClick(kind),
  };
}

export function FlashView() {
  const row = useRow('flash');
  if (!row.offers.length) return null;
  return <OffersDisplay title={translate('component.club.sales_board.flash.title')} {...row} />;
}

export function ExclusiveView() {
  const row = useRow('exclusive');
  const { consumerData } = useConsumer();
  if (!consumerData || !row.offers.length) return null;
  // Keeps what precedes the first space: "Ana Souza" becomes "Ana".
  const [firstName] = (consumerData.name ?? '').split(' ');
  return (
    <OffersDisplay
      asCarousel
      title={`${firstName},`}
      subtitle="component.club.sales_board.exclusive.personalized_title"
      {...row}
    />
  );
}

export function GeneralView() {
  const row = useRow('general');
  const { hideGeneralView, retry } = useOffersView();
  // Must come before the check below. After a failure the general offers have no records, so
  // hideGeneralView can be true as well, and the button to try again would never show.
  if (retry) return <TryAgain compact onPress={retry} />;
  if (hideGeneralView) return null;
  return <OffersDisplay title={translate('component.club.sales_board.general.title')} {...row} />;
}

export function ActivatedView() {
  const row = useRow('activated');
  if (!row.offers.length) return null;
  return <OffersDisplay title={translate('component.club.sales_board.activatable.title')} {...row} />;
}
