import type { ReactNode } from 'react';
import { requiredContext } from '@/utils/requiredContext';
import { cardTypeOf, type OfferCardType, type OfferRecord } from './cardType';

export interface OfferProps {
  item: OfferRecord;
  /** Called with the offer's id, so that a whole list can share one function and its cards don't re-render. */
  onPress?: (id: string) => void;
  /** "carousel" is a horizontal card. By default it's vertical. */
  displayType?: 'carousel' | 'grid';
}

export const [OfferContext, useOffer] = requiredContext<OfferProps & { cardType: OfferCardType }>('OfferProvider');

/** Provides an offer to the parts of its card. */
export const OfferProvider = ({ children, ...props }: OfferProps & { children: ReactNode }) => (
  <OfferContext value={{ cardType: cardTypeOf(props.item), ...props }}>{children}</OfferContext>
);
