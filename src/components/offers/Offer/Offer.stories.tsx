/*
 * Stories of the offer card, one for each kind of benefit shown here, plus an activatable offer, a
 * flash offer and the horizontal layout. They differ in the `item` they pass, while the default
 * decorators give them a card's width and a logged-out consumer.
 */
import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { Offer } from './Offer';
import { examples, offerWith } from './examples';

const slot = (width: number) =>
  function Slot(Story: () => ReactNode) {
    return (
      <Container width={width}>
        <Story />
      </Container>
    );
  };

/**
 * The value has just this one field, so a component that reads another field of the context gets
 * undefined.
 */
const loggedOut = (Story: () => ReactNode) => (
  <ConsumerContext value={{ isLoggedIn: false } as ConsumerContextValue}>
    <Story />
  </ConsumerContext>
);

export default {
  title: 'Offer',
  component: Offer,
  argTypes: { onPress: { action: 'press' } },
  decorators: [slot(171), loggedOut],
};

export const RegularDiscount = { args: { item: examples.RegularDiscount } };
export const PercentageDiscount = { args: { item: examples.PercentageDiscount } };
export const DiscountWithMinimum = { args: { item: examples.DiscountWithMinimum } };
export const TakePay = { args: { item: examples.TakePay } };
export const Combo = { args: { item: examples.Combo } };
export const PointsOnly = { args: { item: examples.PointsOnly } };
export const PointsWithPrice = { args: { item: examples.PointsWithPriceOne } };
export const CashbackOnly = { args: { item: examples.CashbackOnly } };
export const CashbackWithPrice = { args: { item: examples.CashbackWithPriceOne } };
export const Generic = { args: { item: examples.Generic } };
export const ToActivate = { args: { item: offerWith({ activatable: true }) } };
export const Flash = { args: { item: offerWith({ flash: true }) } };
/**
 * A story's decorators are added inside the default ones, not in place of them: the card takes its
 * width from the nearer slot, 325, and is still logged out.
 */
export const Carousel = {
  args: { item: examples.DiscountWithMinimum, displayType: 'carousel' },
  decorators: [slot(325)],
};
