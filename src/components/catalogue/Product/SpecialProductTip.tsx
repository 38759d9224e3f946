/*
 * Picks a badge and an explanation for a product with a special price, and puts the text in a
 * tooltip. The same text serves as the badge's accessibility label, since the badge itself is just
 * a picture or an icon.
 */
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { Tooltip } from '@/components/Tooltip/Tooltip';
import type { CartProduct } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

interface SpecialProductTipProps {
  product: Pick<CartProduct, 'wholesale' | 'clubSale'>;
  size?: 'sm' | 'lg';
}

/** The badge of a wholesale or club price. A tap explains it. */
export function SpecialProductTip({ product, size = 'lg' }: SpecialProductTipProps) {
  const clubImage = useConsumer().favoriteStore?.clubOfferImage;
  // An empty list counts as no wholesale price. If a product has both kinds, wholesale wins: the
  // icon, the text and the choice of picture below follow this flag.
  const isWholesale = Boolean(product.wholesale?.length);
  if (!isWholesale && !product.clubSale) return null;

  const text = translate(isWholesale ? 'component.tooltip.wholesale_price' : 'component.tooltip.sales_price');
  // The store's own club picture replaces the percent icon if there is one. In the small size it's
  // a circle: 32 wide with a radius of 16.
  return (
    <Tooltip.Root>
      {!isWholesale && clubImage ? (
        <Tooltip.Trigger asChild accessibilityLabel={text}>
          <Image
            source={{ uri: clubImage }}
            alt=""
            resizeMode="contain"
            size={size === 'sm' ? 32 : 96}
            borderRadius={size === 'sm' ? 16 : 0}
            bg="white"
          />
        </Tooltip.Trigger>
      ) : (
        <Tooltip.Trigger iconName={isWholesale ? 'box-open' : 'percent'} size={size} accessibilityLabel={text} />
      )}
      <Tooltip.Content>
        <Text raw>{text}</Text>
      </Tooltip.Content>
    </Tooltip.Root>
  );
}
