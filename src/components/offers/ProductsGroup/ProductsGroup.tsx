/*
 * Draws a framed group that is a single press target: a title row, one row of product pictures and
 * an optional footer. The window's size decides the number of columns, and only as many pictures
 * as there are columns are shown. The frame's style is exported so that the placeholder can look
 * the same.
 */
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useBreakpointValue, type KitStyleProps } from '@/theme';
import { ProductImageCard } from './ProductImageCard';

interface ProductsGroupProps extends Pick<KitStyleProps, 'mb'> {
  /** Shown as it is, without translation. */
  title?: string | null;
  /** The URL of the round icon before the title. */
  image?: string | null;
  /**
   * Adds an underlined text, not a button of its own: a press on it is a press on the group.
   */
  showSeeMoreButton?: boolean;
  /** Shown as it is, without translation. */
  footerText?: string | null;
  /**
   * A null entry still takes a column and gets a card, just without a URL.
   */
  productsImages: readonly (string | null)[];
  onPress: () => void;
}

/** The frame of a group, around its products or their placeholders. */
export const groupFrame = {
  gap: 't3',
  p: 't3',
  borderWidth: 1,
  borderRadius: 12,
  borderColor: 'gray.300',
  bg: 'gray.100',
} as const;

/** A group of products, represented by its first few pictures. */
export function ProductsGroup({
  title,
  image,
  showSeeMoreButton = false,
  footerText,
  productsImages,
  onPress,
  mb,
}: ProductsGroupProps) {
  // `ProductsGroupShimmer` repeats these numbers. Change both together, or the pictures will
  // change size when the content replaces the placeholder.
  const columns = useBreakpointValue({ base: 4, md: 5 });
  // With 2 pictures and 4 columns, columns 0 and 1 get cards, while 2 and 3 render as empty
  // containers that keep the cards at a quarter of the row. The check below compares the column
  // with the length, not the picture with null, so that null pictures keep their cards.
  const visibleImages = productsImages.slice(0, columns);

  return (
    <Touchable
      testID="clubHomeOffersHighlight"
      accessibilityLabel={title ?? undefined}
      pressedOpacity={0.8}
      onPress={onPress}
      mb={mb}
      {...groupFrame}
    >
      <Container flexDirection="row" alignItems="center" gap="t2" minHeight={28}>
        {image && <Image source={{ uri: image }} alt="" size={28} borderRadius={14} border="1px solid gray.300" />}
        <Text raw alternative fontSize="md" fontWeight="600" numberOfLines={2} flex={1}>
          {title}
        </Text>
        {showSeeMoreButton && (
          <Text color="info.color" textDecoration="underline">
            component.products_groups.see_more_btn
          </Text>
        )}
      </Container>
      <Container flexDirection="row" gap="t2">
        {Array.from({ length: columns }, (_, column) => (
          <Container key={column} flex={1}>
            {column < visibleImages.length && <ProductImageCard uri={visibleImages[column]} />}
          </Container>
        ))}
      </Container>
      {footerText && (
        <Container bg="gray.200" border="1px solid gray.300" borderRadius={8} px="t2" py="t1">
          <Text raw fontSize="xs">
            {footerText}
          </Text>
        </Container>
      )}
    </Touchable>
  );
}
