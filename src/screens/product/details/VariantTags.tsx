/*
 * Shows a product's variants as tags and collapses them when they take too much room. How many fit
 * depends on the width of their texts, so all of them are rendered first and report their layouts.
 * From these the cut is calculated, and the next render shows the tags up to it, plus one that
 * reveals the rest. A measurement holds for one window width; a new width starts the cycle again.
 */
import { useRef, useState } from 'react';
import { useWindowDimensions, type LayoutRectangle } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import type { Variant } from '@/state/cart/CartContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { cutIndexOf, variantsUntilCut } from './variantCut';

interface VariantTagsProps {
  variants: Variant[];
  selectedVariant?: Variant | null;
  onSelect: (variant: Variant) => void;
}

/** The variants to choose from. Many are collapsed to two rows until the shopper expands them. */
export function VariantTags({ variants, selectedVariant, onSelect }: VariantTagsProps) {
  const { width } = useWindowDimensions();
  // Collected in a ref, as a layout that comes in shouldn't cause a render before the others are
  // there.
  const layouts = useRef<LayoutRectangle[]>([]);
  const [isExpanded, setIsExpanded] = useState(false);
  // A measurement without a cut means that the tags were measured and there's nothing to collapse.
  const [measurement, setMeasurement] = useState<{ width: number; cut?: number }>();
  // Ignores a cut that was measured at another width. All tags are then shown, as measuring them
  // requires.
  const cut = !isExpanded && measurement?.width === width ? measurement.cut : undefined;
  const visibleVariants = cut === undefined ? variants : variantsUntilCut(variants, cut, selectedVariant?.id);
  // With ten variants and a cut at index 4, five tags remain and the last one says "+ 5".
  const count = variants.length - visibleVariants.length;

  const measure = (index: number, layout: LayoutRectangle) => {
    // Collapsing and expanding cause new layout events, which must not start another measurement
    // at the same width.
    if (measurement?.width === width) return;
    layouts.current[index] = layout;
    // Counts the entries that are filled. The array's length won't do: if the tenth tag reported
    // first, it would be 10 already.
    if (Object.keys(layouts.current).length < variants.length) return;
    setMeasurement({ width, cut: cutIndexOf(layouts.current, width / 2) });
    // Emptied, so that the next measurement can't mix in positions from the old width.
    layouts.current = [];
  };

  return (
    // Remounts all tags when the window's width changes, so that they are measured again.
    <Container key={width} flexDirection="row" flexWrap="wrap" justifyContent="center" gap="t3">
      {visibleVariants.map((variant, index) => (
        <Tag
          key={variant.id}
          text={variant.name ?? ''}
          isSelected={variant.id === selectedVariant?.id}
          accessibilityLabel={variant.name ?? ''}
          onLayout={({ nativeEvent }) => measure(index, nativeEvent.layout)}
          onPress={() => onSelect(variant)}
        />
      ))}
      {count > 0 && (
        <Tag
          text={`+ ${count} `}
          accessibilityLabel={translate('screen.product_details.more_variants', { count })}
          onPress={() => setIsExpanded(true)}
        >
          <AwesomeIcon icon="chevron-down" size="xs" color="gray.600" />
        </Tag>
      )}
    </Container>
  );
}

/**
 * The props come after the defaults and can override them. The height of 32 and the hit slop of 6
 * above and below make 44 to press on. The tag that expands the list passes no `isSelected` and so
 * looks unselected.
 */
function Tag({ text, isSelected, children, ...props }: TouchableProps & { text: string; isSelected?: boolean }) {
  const { variants } = useTheme().components.tag;
  return (
    <Touchable
      aria-selected={isSelected}
      flexDirection="row"
      alignItems="center"
      minHeight={32}
      px="t3"
      bg={variants[isSelected ? 'primary' : 'default'].backgroundColor}
      borderRadius={8}
      hitSlop={6}
      {...props}
    >
      <Text raw fontSize="md" fontWeight="600" color={isSelected ? 'client.primary.color' : 'gray.600'}>
        {text}
      </Text>
      {children}
    </Touchable>
  );
}
