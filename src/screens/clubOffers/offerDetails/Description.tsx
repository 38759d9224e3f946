/*
 * Shows what the current offer is and what it costs: a countdown for flash offers, the name, the
 * price and a coloured box with the benefit. The data comes from the offer context, which `Price`
 * reads for itself instead of receiving props. Price, measure and discount are each left out when
 * the offer lacks them.
 */
import { SalesType } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { ColoredDescriptionBox } from '@/components/offers/Offer/ColoredDescriptionBox';
import { useOffer } from '@/components/offers/Offer/OfferProvider';
import { benefitText, nameOf, priceOf } from '@/components/offers/Offer/wording';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/theme';
import { FlashBanner } from './FlashBanner';

export function Description() {
  const { item } = useOffer();
  // Combos get no name heading here, and a different padding around the benefit text.
  const isCombo = item.type === SalesType.combo;
  return (
    <Container alignItems="center" gap="t4">
      {item.flash && <FlashBanner until={item.end_time} />}
      {!isCombo && (
        <Text
          raw
          capitalize
          role="heading"
          numberOfLines={3}
          fontSize="lg"
          lineHeight={24}
          color="gray.900"
          textAlign="center"
        >
          {nameOf(item)}
        </Text>
      )}
      <Container alignItems="center" gap="t2">
        <Price />
        <ColoredDescriptionBox text={benefitText(item)} px={isCombo ? 't4' : 't2'} />
      </Container>
    </Container>
  );
}

function Price() {
  const { item } = useOffer();
  // If `priceOf` returns nothing, the empty object leaves `price` and `discount` undefined, and
  // just the measure can still appear.
  const { price, discount } = priceOf(item) ?? {};
  // `schemeMode` follows the spread so that 'light' overrides a mode set in the theme. The same
  // object styles the badge and its text; a percentage of 20 reads "- 20%".
  const scheme = { ...useTheme().components.productCards, schemeMode: 'light' } as const;
  return (
    <>
      <Container flexDirection="row" flexWrap="wrap" alignItems="flex-end" justifyContent="center" columnGap="t1">
        {price && (
          <Text raw alternative fontSize="3xl" fontWeight="600" lineHeight={36} color="gray.900">
            {price}
          </Text>
        )}
        {item.product_type && (
          <Text color="gray.500" lineHeight={28}>{`component.club.offer.product_measure.${item.product_type}`}</Text>
        )}
      </Container>
      {discount && (
        <Container flexDirection="row" alignItems="center" gap="t1">
          <Container {...scheme} borderRadius={16} px="t2" py="t1/2">
            <Text raw {...scheme} fontSize="xs" fontWeight="600">
              {`- ${discount.percentage}%`}
            </Text>
          </Container>
          <Text raw color="gray.500" textDecoration="line-through">
            {discount.formerPrice}
          </Text>
        </Container>
      )}
    </>
  );
}
