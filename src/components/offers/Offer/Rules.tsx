/*
 * Shows an offer's price per amount, such as "100 Gramas por R$ 2,50", and its last day, each only
 * if the offer from `useOffer` has the data for it.
 */
import { Text } from '@/components/Text/Text';
import { useOffer } from './OfferProvider';
import { dayAndMonth, proportionalPrice } from './wording';

export function Rules() {
  const { item } = useOffer();
  const proportional = proportionalPrice(item);
  return (
    <>
      {proportional ? (
        <Text raw opacity={0.5}>
          {proportional}
        </Text>
      ) : null}
      {item.end_date ? (
        <Text fontSize="xs" color="gray.500" i18nProps={{ date: dayAndMonth(item.end_date) }}>
          component.club.offer.validate_date
        </Text>
      ) : null}
    </>
  );
}
