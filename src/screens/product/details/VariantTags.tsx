import { useRef, useState } from 'react';
import { useWindowDimensions, type LayoutRectangle } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import type { Variant } from '@/state/cart/CartContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { cutIndexOf, foldedVariants } from './variantCut';

interface VariantTagsProps {
  variants: Variant[];
  selectedVariant?: Variant | null;
  onSelect: (variant: Variant) => void;
}

/** The variants to choose from. Many are folded to two rows until the shopper asks for the rest. */
export function VariantTags({ variants, selectedVariant, onSelect }: VariantTagsProps) {
  const { width } = useWindowDimensions();
  const places = useRef<LayoutRectangle[]>([]);
  const [isExpanded, setIsExpanded] = useState(false);
  const [measured, setMeasured] = useState<{ width: number; cut?: number }>();
  const cut = !isExpanded && measured?.width === width ? measured.cut : undefined;
  const shown = cut === undefined ? variants : foldedVariants(variants, cut, selectedVariant?.id);
  const count = variants.length - shown.length;

  const measure = (index: number, place: LayoutRectangle) => {
    if (measured?.width === width) return;
    places.current[index] = place;
    if (Object.keys(places.current).length < variants.length) return;
    setMeasured({ width, cut: cutIndexOf(places.current, width / 2) });
    places.current = [];
  };

  return (
    // In a window of another width all tags are laid out, and tell their places, anew.
    <Container key={width} flexDirection="row" flexWrap="wrap" justifyContent="center" gap="t3">
      {shown.map((variant, index) => (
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
      reach={6}
      {...props}
    >
      <Text raw fontSize="md" fontWeight="600" color={isSelected ? 'client.primary.color' : 'gray.600'}>
        {text}
      </Text>
      {children}
    </Touchable>
  );
}
