/*
 * Draws grey shapes where the title, the link and the cards will be, to keep the layout steady
 * while products load.
 */
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { ProductShimmer } from '../Product/ProductShimmer';
import { useSlidesPerView } from './useSlidesPerView';

/** The placeholder of a `ProductsCarousel`, with as many cards as are visible. */
export function ProductsCarouselShimmer() {
  const slidesPerView = useSlidesPerView();
  // With 2.4 cards per view, it draws 3, each about 41.7% wide. The third sticks out and is cut
  // off by the hidden overflow, like a real carousel's last card.
  return (
    <Container mt="t6" overflow="hidden">
      <Container flexDirection="row" alignItems="center" justifyContent="space-between" px="t4" mb="t3">
        <Shimmer width={140} height={24} />
        <Shimmer width={60} height={12} />
      </Container>
      <Container flexDirection="row" gap="t2" left={16}>
        {Array.from({ length: Math.ceil(slidesPerView) }, (_, index) => (
          <Container key={index} width={`${100 / slidesPerView}%`}>
            <ProductShimmer />
          </Container>
        ))}
      </Container>
    </Container>
  );
}
