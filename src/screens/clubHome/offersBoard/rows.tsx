import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { OffersDisplay } from '@/components/OffersDisplay/OffersDisplay';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { useOffersView, type OffersKind } from './OffersViewProvider';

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
  const { hideGeneralView, hasFailed, tryAgain } = useOffersView();
  if (hasFailed) {
    return (
      <Container alignItems="center" gap="t4" px="t4" py="t8">
        <Text textAlign="center">error.message</Text>
        <Button onPress={tryAgain}>error.try_again</Button>
      </Container>
    );
  }
  if (hideGeneralView) return null;
  return <OffersDisplay title={translate('component.club.sales_board.general.title')} {...row} />;
}

export function ActivatedView() {
  const row = useRow('activated');
  if (!row.offers.length) return null;
  return <OffersDisplay title={translate('component.club.sales_board.activatable.title')} {...row} />;
}
