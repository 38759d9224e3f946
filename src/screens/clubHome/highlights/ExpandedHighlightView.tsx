import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { HighlightedOfferType } from '@/api';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Nearby } from '@/components/Nearby/Nearby';
import { Offer } from '@/components/Offer/Offer';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme } from '@/theme';
import { highlightFrame } from './highlightFrame';
import { useHighlights } from './useHighlights';

const picture = { width: '100%', height: 'auto', aspectRatio: 720 / 500, borderRadius: 8 } as const;
const CARD_HEIGHT = 340;

/** A campaign as a large picture, with its first offers over the lower edge. */
export function ExpandedHighlightView() {
  const { highlight, isLoading, onHighlightPress } = useHighlights(HighlightedOfferType.EXPANDED);
  const { transparent, backgroundDefault } = useTheme().colors;

  if (!highlight) {
    return isLoading ? (
      <Container {...highlightFrame}>
        <Shimmer style={picture} />
        <Container height={CARD_HEIGHT} />
      </Container>
    ) : null;
  }
  const { name, image, offers } = highlight;
  return (
    <Container {...highlightFrame} mb={-20}>
      <Container>
        {/* Below the offers, which can be pressed themselves: a button may hold no other. */}
        <Touchable
          testID="clubHomeExpandedOffersHighlight"
          accessibilityLabel={name ?? undefined}
          pressedOpacity={0.8}
          onPress={onHighlightPress}
        >
          <Image source={{ uri: image }} alt="" resizeMode="cover" style={picture} />
          <LinearGradient colors={[transparent, transparent, backgroundDefault]} style={StyleSheet.absoluteFill} />
        </Touchable>
        <Container mt="-20%">
          <Nearby height={CARD_HEIGHT}>
            {offers.length === 1 ? (
              <Offer item={offers[0]!} displayType="carousel" onPress={onHighlightPress} />
            ) : (
              <Container flexDirection="row" gap="t2" pb={20}>
                {offers.map((offer) => (
                  <Container key={offer.id} flex={1} bg="white" borderRadius={8} p="t2">
                    <Offer item={offer} displayType="grid" onPress={onHighlightPress} />
                  </Container>
                ))}
              </Container>
            )}
          </Nearby>
        </Container>
      </Container>
    </Container>
  );
}
