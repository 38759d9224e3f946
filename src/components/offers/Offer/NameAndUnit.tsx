/*
 * Shows an offer's name, in at most three lines, and below it the unit in which the product is
 * sold.
 */
import { SalesType } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useOffer } from './OfferProvider';
import { nameOf } from './wording';

/** Renders nothing for a combo, whose name is in its coloured pill. */
export function NameAndUnit() {
  const { item } = useOffer();
  // `product_type` becomes the end of a translation key, so a new type needs a translation too.
  // Without one the unit is left out.
  const { type, product_type } = item;
  if (type === SalesType.combo) return null;
  return (
    <Container>
      <Text raw capitalize numberOfLines={3} lineHeight={18} color="gray.900">
        {nameOf(item)}
      </Text>
      {product_type && (
        <Text fontSize="xs" color="gray.500">
          {`component.club.offer.product_measure.${product_type}`}
        </Text>
      )}
    </Container>
  );
}
