/*
 * Shows the default highlight as a single products card, with data, loading state and press
 * handler all from useHighlights. The card gets the pictures of the offers rather than the offers
 * themselves, so a press anywhere leads to the highlight's list.
 */
import { HighlightedOfferType } from '@/api';
import { Container } from '@/components/Container/Container';
import { ProductsGroup } from '@/components/offers/ProductsGroup/ProductsGroup';
import { ProductsGroupShimmer } from '@/components/offers/ProductsGroup/ProductsGroupShimmer';
import { useHighlights } from './useHighlights';

/** A highlight as a card with pictures of its products. */
export function OffersHighlight() {
  const { highlight, isLoading, onHighlightPress } = useHighlights(HighlightedOfferType.DEFAULT);
  // Past this line, a missing highlight means that it is still loading.
  if (!highlight && !isLoading) return null;
  return (
    <Container px="t4">
      {highlight ? (
        <ProductsGroup
          image={highlight.image}
          title={highlight.name}
          productsImages={highlight.offers.map(({ image_url }) => image_url)}
          onPress={onHighlightPress}
        />
      ) : (
        <ProductsGroupShimmer hasFooter={false} />
      )}
    </Container>
  );
}
