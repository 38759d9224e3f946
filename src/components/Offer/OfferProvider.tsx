import { createContext, useContext, type ReactNode } from 'react';
import { cardTypeOf, type OfferCardType, type OfferRecord } from './cardType';

export interface OfferProps {
  item: OfferRecord;
  /** Given the offer's id, so that one function serves a whole list and its cards needn't be drawn again. */
  onPress?: (id: string) => void;
  /** "carousel" lies on its side; every other one stands. */
  displayType?: 'carousel' | 'grid';
}

const OfferContext = createContext<(OfferProps & { cardType: OfferCardType }) | null>(null);

/** Hands one offer to the parts that draw it. */
export const OfferProvider = ({ children, ...props }: OfferProps & { children: ReactNode }) => (
  <OfferContext value={{ cardType: cardTypeOf(props.item), ...props }}>{children}</OfferContext>
);

export function useOffer() {
  const value = useContext(OfferContext);
  if (!value) throw new Error('useOffer must be used within a OfferProvider');
  return value;
}
