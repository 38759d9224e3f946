/*
 * Renders one entry of an online list as a row: a press on it toggles the tick, and its menu adds
 * the product to the cart or deletes the entry. The row keeps no state of its own, so a new tick
 * only shows once the parent passes in a changed `item`.
 */
import { Container } from '@/components/Container/Container';
import { ImageOrNotFound } from '@/components/ImageOrNotFound/ImageOrNotFound';
import { CheckRow } from '@/components/lists/ShoppingListsList/CheckRow';
import { Text } from '@/components/Text/Text';
import { MenuRow } from '../MenuRow';
import { useAddEntryToCart } from './useAddEntryToCart';
import type { Entry } from './useShoppingListDetails';

interface ShoppingListDetailsItemProps {
  /**
   * `useShoppingListDetails` leaves out entries without a product, and the type says so, which is
   * why `product` is read without a check.
   */
  item: Entry;
  index: number;
  onToggle: (entry: Entry) => void;
  onDelete: (entry: Entry) => void;
}

export function ShoppingListDetailsItem({ item, index, onToggle, onDelete }: ShoppingListDetailsItemProps) {
  const { checked, product } = item;
  // The menu row, the check row and the text all get this string, so a product without a name must
  // not leave it null.
  const name = product.name ?? '';
  const onAddItemToList = useAddEntryToCart(product);

  return (
    <MenuRow
      name={name}
      menuOptions={[
        { label: 'screen.shopping_list_details.actions.add_to_cart', onClick: onAddItemToList },
        { label: 'screen.shopping_list_details.actions.delete', onClick: () => onDelete(item) },
      ]}
    >
      <CheckRow flex={1} name={name} checked={checked} testID={`select-${index}`} onPress={() => onToggle(item)}>
        <Container size={65} alignItems="center" justifyContent="center" testID={`listItem${item.modelId}`}>
          <ImageOrNotFound url={product.image} resizeMode="contain" size={65} notFoundSize={42} />
        </Container>
        <Text raw flex={1} numberOfLines={2} color="gray.500" textDecoration={checked ? 'line-through' : undefined}>
          {name}
        </Text>
      </CheckRow>
    </MenuRow>
  );
}
