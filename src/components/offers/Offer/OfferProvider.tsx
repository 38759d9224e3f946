import type { ReactNode } from 'react';
import { requiredContext } from '@/utils/requiredContext';
import { cardTypeOf, type OfferCardType, type OfferRecord } from './cardType';

export interface OfferProps {
  item: OfferRecord;
  /** Given the offer's id, so that one function serves a whole list and its cards needn't be drawn again. */
  onPress?: (id: string) => void;
  /** "carousel" lies on its side; every other one stands. */
  displayType?: 'carousel' | 'grid';
}

export const [OfferContext, useOffer] = requiredContext<OfferProps & { cardType: OfferCardType }>('OfferProvider');

/** Hands one offer to the parts that draw it. */
export const OfferProvider = ({ children, ...props }: OfferProps & { children: ReactNode }) => (
  <OfferContext value={{ cardType: cardTypeOf(props.item), ...props }}>{children}</OfferContext>
);
