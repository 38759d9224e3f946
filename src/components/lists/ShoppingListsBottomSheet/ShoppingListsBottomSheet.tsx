/*
 * Keeps the shopper's selection in local state and hands it over only when the save button is
 * pressed. Opening the form for a new list passes the selection along, because the form takes over
 * the shared sheet and itself reports the selected ids plus the new one.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from '@/components/BottomSheet/parts';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { useListForm } from '../AddShoppingList/useListForm';
import type { ShoppingList } from '../cachedLists';
import { ListChoice } from '../ShoppingListsList/ListChoice';
import { AddMoreShoppingList, ListLimit } from '../ShoppingListsList/parts';

interface ShoppingListsBottomSheetProps {
  shoppingLists: readonly ShoppingList[];
  /** The ids of the lists that are checked at first. */
  checkedLists: string[];
  updateProductShoppingLists: (listIds: string[]) => void;
}

/** Content of the shared sheet: lets the shopper select the online lists to add products to. */
export function ShoppingListsBottomSheet({
  shoppingLists: lists,
  checkedLists,
  updateProductShoppingLists,
}: ShoppingListsBottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const openForm = useListForm();
  // Undefined until the first change, so the selection follows `checkedLists` up to then.
  // Unchecking everything stores `[]`, which `??` keeps as a choice.
  const [choice, setChoice] = useState<string[]>();
  const ids = lists.map(({ id }) => id);
  // Ids of lists that are gone are dropped, because `ListChoice` compares lengths to see whether
  // all are selected.
  const selectedIds = (choice ?? checkedLists).filter((id) => ids.includes(id));

  return (
    <Container flex={1} pb={bottom + 16} gap="t2">
      <ScrollView style={{ flex: 1 }}>
        <ListLimit count={lists.length} />
        <ListChoice lists={lists} selectedIds={selectedIds} onChange={setChoice} />
        <AddMoreShoppingList
          count={lists.length}
          onPress={() => openForm({ lists, checkedLists: selectedIds, updateProductShoppingLists })}
        />
      </ScrollView>
      <Button testID="saveShoppingLists" onPress={() => updateProductShoppingLists(selectedIds)}>
        component.button.save
      </Button>
    </Container>
  );
}
