/*
 * Draws the expanded highlight that useHighlights delivers: a pressable picture that fades into
 * the page, and a block of offer cards pulled up over its lower edge. The picture and the offers
 * share one press handler, so pressing either opens the highlight's list of offers. While the
 * highlight may still arrive, a placeholder built from the same style constants holds its place.
 */
import { StyleSheet } from 'react-native';
import { HighlightedOfferType } from '@/api';
import { Container } from '@/components/Container/Container';
import { Gradient } from '@/components/Gradient/Gradient';
import { Image } from '@/components/Image/Image';
import { LazySection } from '@/components/LazySection/LazySection';
import { Offer } from '@/components/offers/Offer/Offer';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme } from '@/theme';
import { useHighlights } from './useHighlights';

/**
 * The ratio fixes the height before the picture has loaded: at a width of 360 it is 250.
 */
const picture = { width: '100%', height: 'auto', aspectRatio: 720 / 500, borderRadius: 8 } as const;
const card = { flex: 1, bg: 'white', borderRadius: 8, p: 't2' } as const;
/** In a wide window the cards stay about as large as those of the rows below. */
const overlap = { mt: '-20%', width: '100%', maxWidth: 440, alignSelf: 'center' } as const;
/**
 * Shared by the lazy section and the placeholder's cards, so that both reserve the same height.
 */
const CARD_HEIGHT = 368;

/** A highlight as a large picture, with its first offers over the lower edge. */
export function ExpandedHighlightView() {
  const { highlight, isLoading, onHighlightPress } = useHighlights(HighlightedOfferType.EXPANDED);
  const { transparent, backgroundDefault } = useTheme().colors;

  // No highlight has two meanings: one may still come, or there is none to show. Only the first
  // may take up space.
  if (!highlight) {
    return isLoading ? <Placeholder /> : null;
  }
  // A highlight has at least one offer here, since useHighlights returns null for an empty list. A
  // single offer gets the full width of the block; otherwise the cards share a row.
  const { name, image, offers } = highlight;
  return (
    <Container px="t4">
      <Container>
        {/* Beneath the offers, not around them: they can be pressed themselves, and buttons can't be nested. */}
        <Touchable
          testID="clubHomeExpandedOffersHighlight"
          accessibilityLabel={name ?? undefined}
          pressedOpacity={0.8}
          onPress={onHighlightPress}
        >
          <Image source={{ uri: image }} alt="" priority="high" resizeMode="cover" style={picture} />
          <Gradient colors={[transparent, transparent, backgroundDefault]} style={StyleSheet.absoluteFill} />
        </Touchable>
        <Container {...overlap}>
          <LazySection height={CARD_HEIGHT}>
            {offers.length === 1 ? (
              <Offer item={offers[0]!} displayType="carousel" onPress={onHighlightPress} />
            ) : (
              <Container flexDirection="row" gap="t2">
                {offers.map((offer) => (
                  <Container key={offer.id} {...card}>
                    <Offer item={offer} displayType="grid" onPress={onHighlightPress} />
                  </Container>
                ))}
              </Container>
            )}
          </LazySection>
        </Container>
      </Container>
    </Container>
  );
}

/**
 * Shows two cards because the expanded kind asks for two offers. The negative top margin is a
 * share of the parent's width, not its height: in a parent 360 wide, the cards move up by 72.
 */
const Placeholder = () => (
  <Container px="t4">
    <Shimmer style={picture} />
    <Container {...overlap} flexDirection="row" gap="t2">
      {[0, 1].map((index) => (
        <Container key={index} {...card} gap="t2" minHeight={CARD_HEIGHT}>
          <Shimmer height={28} style={{ width: '100%', borderRadius: 14 }} />
          <Shimmer style={{ width: '100%', height: 'auto', aspectRatio: 1, borderRadius: 8 }} />
          <Shimmer width={88} height={20} delay={LAG} />
          <Shimmer width={120} delay={LAG} />
        </Container>
      ))}
    </Container>
  </Container>
);
