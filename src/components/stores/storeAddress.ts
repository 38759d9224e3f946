import { translate } from '@/translations';

type Text = string | null;

export interface StoreAddress {
  street?: Text;
  number?: Text;
  neighborhood?: Text;
  city?: { name?: Text; state?: { federativeUnit?: Text } | null } | null;
}

export const joinParts = (parts: (Text | undefined)[], separator = ', ') => parts.filter(Boolean).join(separator);

/** "Rua das Palmeiras, Sem Número, Centro" */
export const streetOfStore = ({ street, number, neighborhood }: StoreAddress) =>
  joinParts([street, number || translate('component.stores_list.no_number'), neighborhood]);

/** Returns the address with city and state. That of a club's unit is already a text. */
export function fullAddress(address?: StoreAddress | Text) {
  if (!address || typeof address === 'string') return address ?? '';
  return joinParts(
    [joinParts([streetOfStore(address), address.city?.name]), address.city?.state?.federativeUnit],
    ' - ',
  );
}
