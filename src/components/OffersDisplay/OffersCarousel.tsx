import { Carousel } from '@/components/Carousel/Carousel';
import { Nearby } from '@/components/Nearby/Nearby';
import { Offer } from '@/components/Offer/Offer';
import type { OffersProps } from './OffersDisplay';
import { ShowMoreOffersItem } from './ShowMoreOffersItem';

const SHOW_MORE = { id: 'show-more' } as const;
const MANY = 5;
const CARD_HEIGHT = 240;

export function OffersCarousel({ offers, onOfferClick, onSeeMoreClick }: OffersProps) {
  const isLong = offers.length >= MANY;
  return (
    <Nearby height={CARD_HEIGHT}>
      <Carousel
        data={isLong ? [...offers, SHOW_MORE] : offers}
        keyExtractor={({ id }) => id}
        slidesPerView={1.2}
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
