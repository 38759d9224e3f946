/*
 * Lists a product's variants in a bottom sheet as a group of radio buttons. The parent owns both
 * the selection and the open state: a press passes the variant to onChangeVariant, and the mark
 * moves only when a new selectedVariant comes back.
 */
import { useWindowDimensions } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { ScrollView } from '@/components/BottomSheet/parts';
import { ListItem } from '@/components/ListItem/ListItem';
import { Text } from '@/components/Text/Text';
import type { CartProduct, Variant } from '@/state/cart/CartContext';

export interface VariantChoice {
  product: Pick<CartProduct, 'name' | 'variants'>;
  /**
   * Missing or null marks no variant as selected.
   */
  selectedVariant?: Variant | null;
  onChangeVariant: (variant: Variant) => void;
}

type VariantSheetProps = VariantChoice & { isOpen: boolean; onClose: () => void };

export function VariantSheet({ product, selectedVariant, onChangeVariant, isOpen, onClose }: VariantSheetProps) {
  // Follows rotation and resizing; the list takes at most half of this height and scrolls beyond
  // that.
  const { height } = useWindowDimensions();
  // The list may be missing or hold nulls; both are dealt with here so that the rows can read id
  // and name.
  const variants = product.variants?.filter((variant) => variant !== null) ?? [];

  return (
    <BottomSheet open={isOpen} onClose={onClose} title="component.variant_sheet.title" enableDynamicSizing>
      <Text raw fontSize="md" color="gray.600" mb="t2">
        {product.name}
      </Text>
      <ScrollView role="radiogroup" style={{ maxHeight: height / 2 }}>
        {variants.map((variant, index) => {
          // Compared by id, so a selectedVariant from another copy of the product still matches.
          const isSelected = variant.id === selectedVariant?.id;
          return (
            <ListItem
              key={variant.id}
              raw
              testID={`list_item_variant_${index}`}
              accessibilityRole="radio"
              aria-checked={isSelected}
              title={variant.name ?? ''}
              titleProps={{ fontSize: 'md', fontWeight: isSelected ? '600' : '400' }}
              PrefixComponent={<AwesomeIcon icon={isSelected ? 'circle-dot' : 'circle'} type="regular" size="xl" />}
              onPress={() => onChangeVariant(variant)}
            />
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}
