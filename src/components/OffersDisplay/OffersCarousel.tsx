/*
 * Lays offers out in a row to swipe through; a long row ends with a card that leads to more of
 * them.
 */
import { Carousel } from '@/components/Carousel/Carousel';
import { Nearby } from '@/components/Nearby/Nearby';
import { Offer } from '@/components/Offer/Offer';
import { useBreakpointValue } from '@/theme';
import type { OffersProps } from './OffersDisplay';
import { ShowMoreOffersItem } from './ShowMoreOffersItem';

/**
 * Its `id` serves as a key like an offer's. It must not have a `__typename`, by which `renderItem`
 * recognizes offers.
 */
const SHOW_MORE = { id: 'show-more' } as const;
const MANY = 5;
const CARD_HEIGHT = 240;

export function OffersCarousel({ offers, onOfferClick, onSeeMoreClick }: OffersProps) {
  // Four offers give four cards; five give six, the last one 180 wide instead of 310.
  const isLong = offers.length >= MANY;
  const slidesPerView = useBreakpointValue({ base: 1.2, sm: 1.8, md: 2.3, lg: 3.2 });
  return (
    <Nearby height={CARD_HEIGHT}>
      <Carousel
        data={isLong ? [...offers, SHOW_MORE] : offers}
        keyExtractor={({ id }) => id}
        slidesPerView={slidesPerView}
        paddingHorizontal="t4"
        spaceBetween="t4"
        lastItemWidth={isLong ? 180 : 310}
        renderItem={(item) =>
          '__typename' in item ? (
            <Offer item={item} displayType="carousel" onPress={() => onOfferClick(item.id)} />
          ) : (
            <ShowMoreOffersItem asCard onPress={onSeeMoreClick} />
          )
        }
      />
    </Nearby>
  );
}
