/*
 * Shows the offers as a grid, as a carousel, with a single offer and with none, always for a
 * shopper who isn't logged in.
 */
import type { ReactNode } from 'react';
import { examples, offerWith } from '@/components/Offer/examples';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { OffersDisplay } from './OffersDisplay';

/**
 * The index replaces each example's id, which keeps the ids distinct. Only the first offer can be
 * activated.
 */
const offers = Object.values(examples).map((offer, index) =>
  offerWith({ ...offer, id: String(index), activatable: index === 0 }),
);

/**
 * The cast lets one field stand for the whole context; a component reading another one gets
 * undefined.
 */
const atHome = (Story: () => ReactNode) => (
  <ConsumerContext value={{ isLoggedIn: false } as ConsumerContextValue}>
    <Story />
  </ConsumerContext>
);

export default {
  title: 'OffersDisplay',
  component: OffersDisplay,
  args: { title: 'Ofertas do Clube', offers },
  argTypes: { onOfferClick: { action: 'offer' }, onSeeMoreClick: { action: 'more' } },
  decorators: [atHome],
};

export const Grid = {};
export const Few = { args: { offers: offers.slice(0, 1) } };
export const Carousel = {
  args: { asCarousel: true, title: 'Ana,', subtitle: 'component.club.sales_board.exclusive.personalized_title' },
};
export const Empty = { args: { offers: [] } };
