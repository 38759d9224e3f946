/*
 * Puts a title, an optional link to more products and a sliding row of cards together. A combo, if
 * given, goes to the carousel as its featured item, apart from the products. The number of visible
 * cards follows the screen's width, through the same hook as the placeholder, so the two match.
 */
import { Carousel } from '@/components/Carousel/Carousel';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { ActionRecord } from '@/hooks/actionTarget';
import { useActionLink } from '@/hooks/useActionLink';
import type { CartProduct } from '@/state/cart/CartContext';
import { translate } from '@/translations';
import { Product } from '../Product/Product';
import { FeaturedComboItem, type FeaturedCombo } from './FeaturedComboItem';
import { useSlidesPerView } from './useSlidesPerView';

interface ProductsCarouselProps extends ContainerProps {
  /** Shown as it is, without translation. */
  title: string;
  products: readonly CartProduct[];
  /**
   * Without it, the link beside the title is left out.
   */
  seeMoreAction?: ActionRecord | null;
  /** Shown as a card before the products. */
  combo?: FeaturedCombo | null;
  /**
   * Separate from the other props, which go to the outer container: it's applied to the title row
   * and to the carousel, so that both start at the same edge.
   */
  paddingHorizontal?: ContainerProps['px'];
}

const renderCard = (product: CartProduct) => <Product product={product} />;

/** A titled row of product cards. */
export function ProductsCarousel({
  title,
  products,
  seeMoreAction,
  combo,
  paddingHorizontal = 't0',
  ...props
}: ProductsCarouselProps) {
  const openAction = useActionLink();
  const slidesPerView = useSlidesPerView();
  // A combo gets an id only if it has a picture and its action names a `comboId`. The same id goes
  // to the carousel and to the card, which uses it to add the combo to the cart.
  const comboId = combo?.image ? String(combo.action?.comboId ?? '') : '';
  // The link's label adds the title, because this text alone would sound the same for every
  // carousel on a screen.
  const seeMore = translate('component.products_carousel.view_more');

  return (
    <Container minHeight={230} {...props}>
      <Container flexDirection="row" alignItems="center" gap="t4" px={paddingHorizontal} mb="t3">
        <Text raw role="heading" flex={1} numberOfLines={1} fontSize="xl" fontWeight="500">
          {title}
        </Text>
        {seeMoreAction && (
          <Touchable accessibilityLabel={`${seeMore}: ${title}`} hitSlop={12} onPress={() => openAction(seeMoreAction)}>
            <Text raw fontWeight="500" color="info.color">
              {seeMore}
            </Text>
          </Touchable>
        )}
      </Container>
      <Carousel
        data={products}
        keyExtractor={({ id }) => id}
        renderItem={renderCard}
        slidesPerView={slidesPerView}
        hasHeavySlides
        paddingHorizontal={paddingHorizontal}
        featuredItem={{ id: comboId }}
        renderFeaturedItem={() => combo && <FeaturedComboItem combo={combo} comboId={comboId} />}
      />
    </Container>
  );
}
