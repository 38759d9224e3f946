/*
 * Renders one list of the overview as a row that opens it, with a menu to add it to the cart,
 * rename it or delete it. What each press does is up to the parent's callbacks; the row itself
 * only hides the cart option when it gets no `onAddToCart`.
 */
import { ListItem } from '@/components/ListItem/ListItem';
import type { ClubShoppingList, ShoppingList } from '@/components/lists/cachedLists';
import { itemCount } from '@/components/lists/ShoppingListsList/parts';
import { MenuRow } from '../MenuRow';

interface ShoppingListItemProps {
  list: ShoppingList | ClubShoppingList;
  /**
   * Counts from 0, whereas the test ID counts from 1: the first row is `shoppingList_1`.
   */
  index: number;
  onOpen: () => void;
  /** Undefined for an empty list and for those of the club. */
  onAddToCart?: () => void;
  onRename: () => void;
  onDelete: () => void;
}

export const ShoppingListItem = ({ list, index, onOpen, onAddToCart, onRename, onDelete }: ShoppingListItemProps) => (
  <MenuRow
    name={list.name}
    menuOptions={[
      { label: 'screen.shopping_lists.add_to_cart', onClick: () => onAddToCart?.(), hideOption: !onAddToCart },
      { label: 'screen.shopping_lists.rename', onClick: onRename },
      { label: 'screen.shopping_lists.delete', onClick: onDelete },
    ]}
  >
    <ListItem
      raw
      flex={1}
      py="t3"
      title={list.name}
      subtitle={itemCount(list)}
      testID={`shoppingList_${index + 1}`}
      onPress={onOpen}
    />
  </MenuRow>
);
