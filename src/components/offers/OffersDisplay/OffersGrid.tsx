/*
 * Shows the first offers in rows of equal columns, with the number per row and in total taken from
 * the window's width and text size. Rows are wrapped in lazy sections, and a full page ends with
 * an item that leads to more offers.
 */
import { useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { rowsOf } from '@/components/Grid/columns';
import { LazySection } from '@/components/LazySection/LazySection';
import { Offer } from '@/components/offers/Offer/Offer';
import { useBreakpointValue } from '@/theme';
import type { OffersProps } from './OffersDisplay';
import { ShowMoreOffersItem } from './ShowMoreOffersItem';

/**
 * Compared with the window's width after division by the font scale, so larger text counts as a
 * narrower window.
 */
const MIN_WIDTH_FOR_TWO = 280;

/** Returns how many offers to show per row, and in total. */
export function useOffersPerRow() {
  const { width, fontScale } = useWindowDimensions();
  // At width 390 and font scale 1.5 this is 260, below 280, so there is one card per row; at scale
  // 1 it's 390, so there are two.
  const hasLargeText = width / fontScale < MIN_WIDTH_FOR_TWO;
  // Each total is a multiple of its row's length (6 of 1 or 2, 9 of 3, 12 of 4), so a full page
  // has no gaps in its last row. Keep that when changing either number.
  return useBreakpointValue({
    base: { itemsPerRow: hasLargeText ? 1 : 2, itemsToShow: 6 },
    sm: { itemsPerRow: 3, itemsToShow: 9 },
    md: { itemsPerRow: 4, itemsToShow: 12 },
  });
}

export function OffersGrid({ offers, onOfferClick, onSeeMoreClick }: OffersProps) {
  const { itemsPerRow, itemsToShow } = useOffersPerRow();
  // If this is shorter than `itemsToShow`, all offers are on screen and the item for more is left
  // out. At exactly that length it appears, even if no offer was cut off.
  const visibleOffers = offers.slice(0, itemsToShow);
  return (
    <Container px="t4" gap="t8">
      <Container gap="t6">
        {rowsOf(visibleOffers, itemsPerRow).map((row, index) => (
          <LazySection key={index} height={340}>
            <Container flexDirection="row" gap="t4">
              {/* Empty columns keep the cards in the last row as wide as the others. */}
              {Array.from({ length: itemsPerRow }, (_, column) => row[column]).map((offer, column) => (
                <Container key={offer?.id ?? column} flex={1}>
                  {offer && <Offer item={offer} onPress={onOfferClick} />}
                </Container>
              ))}
            </Container>
          </LazySection>
        ))}
      </Container>
      {visibleOffers.length === itemsToShow && <ShowMoreOffersItem onPress={onSeeMoreClick} />}
    </Container>
  );
}
