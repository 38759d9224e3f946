/*
 * One row of a club shopping list: a checkable name, struck through once checked, and a button
 * beside it that removes the item. The row holds no state; it reports presses to its parent, which
 * passes the changed item back.
 */
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { CheckRow } from '@/components/lists/ShoppingListsList/CheckRow';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import type { ClubItem } from './useShoppingListDetails';

interface ItemRowProps {
  item: ClubItem;
  /**
   * Position in the list, which is all that identifies the item to both callbacks.
   */
  index: number;
  /**
   * Receives the wanted state, not the present one: pressing a checked row passes false.
   */
  onToggle: (index: number, checked: boolean) => void;
  onDelete: (index: number) => void;
}

export const ItemRow = ({ item: { name, checked }, index, onToggle, onDelete }: ItemRowProps) => (
  <Container flexDirection="row" alignItems="center" gap="t2">
    <CheckRow
      flex={1}
      name={name}
      checked={checked}
      markColor="client.secondary.backgroundColor"
      testID={`select-${index}`}
      onPress={() => onToggle(index, !checked)}
    >
      <Text raw flex={1} lineHeight={18} color="gray.500" textDecoration={checked ? 'line-through' : undefined}>
        {name}
      </Text>
    </CheckRow>
    <IconButton
      iconName="xmark"
      iconSize="md"
      iconColor="gray.600"
      size={44}
      hitSlop={0}
      accessibilityLabel={`${translate('component.button.remove')} ${name}`}
      onPress={() => onDelete(index)}
    />
  </Container>
);
