import { Fragment, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from '@/components/BottomSheet/parts';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { useListForm } from '../AddShoppingList/useListForm';
import type { ShoppingList } from '../cachedLists';
import { CheckRow } from '../ShoppingListsList/CheckRow';
import { AddMoreShoppingList, itemCount, ListLimit } from '../ShoppingListsList/parts';

interface ShoppingListsBottomSheetProps {
  shoppingLists: readonly ShoppingList[];
  /** Ticked until the shopper chooses otherwise. */
  checkedLists: string[];
  updateProductShoppingLists: (listIds: string[]) => void;
}

/** Content of the shared sheet: the shopper chooses the online lists that products go into. */
export function ShoppingListsBottomSheet({
  shoppingLists: lists,
  checkedLists,
  updateProductShoppingLists,
}: ShoppingListsBottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const openForm = useListForm();
  const [choice, setChoice] = useState<string[]>();
  const ids = lists.map(({ id }) => id);
  const chosen = (choice ?? checkedLists).filter((id) => ids.includes(id));
  const areAllChosen = chosen.length === lists.length;
  const toggle = (id: string) =>
    setChoice(chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id]);

  return (
    <Container flex={1} pb={bottom + 16} gap="t2">
      <ScrollView style={{ flex: 1 }}>
        <ListLimit count={lists.length} />
        <CheckRow
          name={translate('screen.shopping_lists.all')}
          testID="select-all"
          checked={areAllChosen}
          onPress={() => setChoice(areAllChosen ? [] : ids)}
        >
          <Text fontSize="lg" fontWeight="600">
            screen.shopping_lists.all
          </Text>
        </CheckRow>
        <Separator />
        {lists.map((list, index) => (
          <Fragment key={list.id}>
            <CheckRow
              name={list.name}
              testID={`select-${index}`}
              checked={chosen.includes(list.id)}
              onPress={() => toggle(list.id)}
            >
              <Container flex={1}>
                <Text raw fontSize="lg" fontWeight="600">
                  {list.name}
                </Text>
                <Text raw fontWeight="500" color="gray.600">
                  {itemCount(list)}
                </Text>
              </Container>
            </CheckRow>
            <Separator />
          </Fragment>
        ))}
        <AddMoreShoppingList
          count={lists.length}
          onPress={() => openForm({ lists, checkedLists: chosen, updateProductShoppingLists })}
        />
      </ScrollView>
      <Button testID="saveShoppingLists" onPress={() => updateProductShoppingLists(chosen)}>
        component.button.save
      </Button>
    </Container>
  );
}
