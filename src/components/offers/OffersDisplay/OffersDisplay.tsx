/*
 * Lays out a section of offers: a heading row with a button for more, then the offers as a grid or
 * a carousel, or a notice if there are none. The component takes the heading's options and the
 * choice of layout off its props, and hands the rest to the layout it picked. The button in the
 * heading and the layout thus share one callback for more offers.
 */
import type { AppSaleFragment } from '@/api/types.generated';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { Text } from '@/components/Text/Text';
import { useFeaturedTitleColor } from '@/theme';
import type { TranslationKey } from '@/translations';
import { OffersCarousel } from './OffersCarousel';
import { OffersGrid } from './OffersGrid';

export interface OffersProps {
  /**
   * An empty list disables the heading's button and puts a notice in place of the layout.
   */
  offers: readonly AppSaleFragment[];
  onOfferClick: (id: string) => void;
  onSeeMoreClick: () => void;
}

interface OffersDisplayProps extends OffersProps {
  /** Shown as it is, without translation. */
  title: string;
  /**
   * A translation key, unlike the title. With it, the title goes from size xl and weight 500 to
   * size lg and weight 700.
   */
  subtitle?: TranslationKey;
  /**
   * Left out, it means the grid.
   */
  asCarousel?: boolean;
}

/** Some offers under a title, with a button for more. */
export function OffersDisplay({ title, subtitle, asCarousel, ...props }: OffersDisplayProps) {
  // Both are only read here and stay in `props`, so the spread below still passes them on to the
  // layout.
  const { offers, onSeeMoreClick } = props;
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const Offers = asCarousel ? OffersCarousel : OffersGrid;
  return (
    <Container>
      <Container flexDirection="row" flexWrap="wrap" alignItems="center" rowGap="t4" columnGap="t1" mx="t4" mb="t6">
        <Container flexGrow={1} flexShrink={1} flexBasis={150}>
          <Text
            raw
            alternative
            role="heading"
            numberOfLines={1}
            color={useFeaturedTitleColor()}
            {...(subtitle ? { fontSize: 'lg', fontWeight: '700' } : { fontSize: 'xl', fontWeight: '500' })}
          >
            {title}
          </Text>
          {subtitle && (
            <Text fontSize="md" fontWeight="500" lineHeight={18}>
              {subtitle}
            </Text>
          )}
        </Container>
        <Button
          outline
          size="sm"
          px={24}
          bgColor="gray.600"
          color="gray.600"
          fontWeight="400"
          disabled={!offers.length}
          onPress={onSeeMoreClick}
        >
          component.club.sales_board.more_offers
        </Button>
      </Container>
      {offers.length ? (
        <Offers {...props} />
      ) : (
        <NegativeScreen
          bg="transparent"
          py="t0"
          title="component.club.sales_board.no_offers"
          titleStyle={{ fontSize: 'sm', fontWeight: '600', color: 'gray.600' }}
        />
      )}
    </Container>
  );
}
