/*
 * Shows offers as a row of slides and, from five offers on, ends it with a card that leads to more
 * of them. The carousel's code is loaded separately from this component, and the section has a
 * fixed minimum height meanwhile. Presses on offers and on the last card go to the caller's
 * handlers.
 */
import type { AppSaleFragment } from '@/api/types.generated';
import { Container } from '@/components/Container/Container';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { usePreload } from '@/components/Deferred/usePreload';
import { LazySection } from '@/components/LazySection/LazySection';
import { Offer } from '@/components/offers/Offer/Offer';
import { useBreakpointValue } from '@/theme';
import type { OffersProps } from './OffersDisplay';
import { ShowMoreOffersItem } from './ShowMoreOffersItem';

/**
 * An extra slide among the offers. Its `id` serves as its key, and `renderItem` knows it by its
 * lack of `__typename`, so don't add one here and don't pass offers without it.
 */
const SHOW_MORE = { id: 'show-more' } as const;
const MIN_OFFERS_FOR_MORE = 5;
/**
 * Used for the lazy section and for the container in it, so that the two reserve the same space.
 */
const CARD_HEIGHT = 240;

// Its `FlatList` is a quarter of the home's code, and the carousel is far below the fold.
const Carousel = lazyComponent(() =>
  import('@/components/Carousel/Carousel').then(({ Carousel }) => Carousel<AppSaleFragment | typeof SHOW_MORE>),
);

export function OffersCarousel({ offers, onOfferClick, onSeeMoreClick }: OffersProps) {
  const isLong = offers.length >= MIN_OFFERS_FOR_MORE;
  // The fractions leave part of the next card in view, which hints that the row scrolls.
  const slidesPerView = useBreakpointValue({ base: 1.2, sm: 1.8, md: 2.3 });
  usePreload([Carousel]);
  return (
    <LazySection height={CARD_HEIGHT}>
      <Container minHeight={CARD_HEIGHT}>
        <Carousel
          data={isLong ? [...offers, SHOW_MORE] : offers}
          keyExtractor={({ id }) => id}
          slidesPerView={slidesPerView}
          hasHeavySlides
          paddingHorizontal="t4"
          spaceBetween="t4"
          lastItemWidth={isLong ? 180 : 310}
          renderItem={(item) =>
            '__typename' in item ? (
              <Offer item={item} displayType="carousel" onPress={onOfferClick} />
            ) : (
              <ShowMoreOffersItem asCard onPress={onSeeMoreClick} />
            )
          }
        />
      </Container>
    </LazySection>
  );
}
