/*
 * Lays out the club's offers as rows, in the order that rowOrder derives from the app's
 * configuration. The provider around the board fetches the offers of all kinds, and the row
 * components read them from its context. Until it reports that loading is over, one placeholder
 * stands for the whole board.
 */
import type { ComponentType } from 'react';
import { Container } from '@/components/Container/Container';
import { OffersListShimmer } from '@/components/offers/OffersListShimmer/OffersListShimmer';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { useApp } from '@/state/app/AppContext';
import { OffersViewProvider, useOffersView } from './OffersViewProvider';
import { rowOrder } from './rowOrder';
import { ActivatedView, ExclusiveView, FlashView, GeneralView } from './rows';

/** The club's offers, in rows by kind. */
export const OffersViewContainer = () => (
  <OffersViewProvider>
    <Board />
  </OffersViewProvider>
);

/**
 * A configured key may have no entry here, hence the undefined in the type. The board then leaves
 * that row out.
 */
const rows: Record<string, ComponentType | undefined> = {
  FLASH_OFFERS: FlashView,
  PERSONALIZED_OFFERS: ExclusiveView,
  CLUB_OFFERS: GeneralView,
  ACTIVATABLE_OFFERS: ActivatedView,
};

function Board() {
  const { shimmerHide, responsiveProperties } = useOffersView();
  const order = rowOrder(useApp().configuration?.screen_components);
  if (!shimmerHide) {
    return (
      <Container pr="t2">
        <Container height={32} mb="t4" px="t4" justifyContent="center">
          <Shimmer height={20} />
        </Container>
        <OffersListShimmer length={responsiveProperties.itemsPerRow} pl="t4" imageSize={146} />
      </Container>
    );
  }
  return (
    <Container gap="t8">
      {order.map((key) => {
        // JSX needs a capitalized name to render a component held in a variable.
        const Row = rows[key];
        return Row && <Row key={key} />;
      })}
    </Container>
  );
}
