/*
 * Stories for the offers list and carousel, with the sample offers of the tests. Shared args and a
 * logged-out consumer apply to each story, which then overrides only what it shows.
 */
import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { examples, offerWith } from '@/components/offers/Offer/examples';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { OffersDisplay } from './OffersDisplay';

/**
 * The samples all have the same id, so each gets its index instead, to keep list keys unique. Only
 * the first can be activated.
 */
const mockedOffers = Object.values(examples).map((offer, index) =>
  offerWith({ ...offer, id: String(index), activatable: index === 0 }),
);

/**
 * The cast hides that only `isLoggedIn` is set; a component that reads another field of the
 * consumer gets undefined.
 */
const loggedOut = (Story: () => ReactNode) => (
  <ConsumerContext value={{ isLoggedIn: false } as ConsumerContextValue}>
    <Container py={64} bg="#f5f5f5">
      <Story />
    </Container>
  </ConsumerContext>
);

export default {
  title: 'OffersDisplay',
  component: OffersDisplay,
  args: { title: translate('component.club.sales_board.exclusive.title'), offers: mockedOffers.slice(0, 7) },
  argTypes: { onOfferClick: { action: 'clicou na oferta' }, onSeeMoreClick: { action: 'clicou em ver mais' } },
  parameters: { controls: { exclude: ['offers'] }, layout: 'wide' },
  decorators: [loggedOut],
};

export const Basic = {};
export const Few = { args: { offers: mockedOffers.slice(0, 1) } };
export const EmptyExample = { args: { asCarousel: true, offers: [] } };
/**
 * Five offers are just enough for the carousel to add its card for more.
 */
export const CarouselExample = { args: { asCarousel: true, offers: mockedOffers.slice(0, 5) } };
export const Personal = {
  args: { ...CarouselExample.args, title: 'Ana,', subtitle: 'component.club.sales_board.exclusive.personalized_title' },
};
