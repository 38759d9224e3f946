/*
 * Shows an offer's price and, if it has a discount, the percentage in a pill beside the former
 * price, struck through. A percentage of 20 reads "-20%".
 */
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/theme';
import { useOffer } from './OfferProvider';
import { priceOf } from './wording';

export function PriceArea() {
  const prices = priceOf(useOffer().item);
  const scheme = { ...useTheme().components.productCards, schemeMode: 'light' } as const;
  // Some offers may have no price to show. The theme hook stands above this return because hooks
  // must run in the same order on every render.
  if (!prices) return null;
  return (
    <Container>
      <Text raw alternative fontSize="xl" fontWeight="600" lineHeight={24} color="gray.900">
        {prices.price}
      </Text>
      {prices.discount && (
        <Container flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="t1">
          <Container {...scheme} borderRadius={16} px="t2" py="t1/2">
            <Text raw {...scheme} fontSize="xs" fontWeight="600">
              {`-${prices.discount.percentage}%`}
            </Text>
          </Container>
          <Text raw color="gray.500" textDecoration="line-through">
            {prices.discount.formerPrice}
          </Text>
        </Container>
      )}
    </Container>
  );
}
