/*
 * Lets the user tick existing shopping lists and save the choice, or go on to create another list.
 * The ticks live in local state; what is drawn and submitted is derived from them and from the
 * current rows. Saving with no tick shows a warning and leaves `onSubmit` uncalled.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '@/components/Button/Button';
import type { ClubShoppingList } from '@/components/lists/cachedLists';
import { ListChoice } from '@/components/lists/ShoppingListsList/ListChoice';
import { AddRow } from '@/components/lists/ShoppingListsList/parts';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';

/**
 * Limits the add row, not the rows shown: with 9 lists it is offered, with 10 it is gone.
 */
const MAX_LISTS = 10;

interface ShoppingListUpdateListProps {
  list: readonly ClubShoppingList[];
  saving: boolean;
  /** Called with the ids of the ticked lists, in the order of the rows. */
  onSubmit: (ids: string[]) => void;
  onCreateNew: () => void;
}

export function ShoppingListUpdateList({ list: lists, saving, onSubmit, onCreateNew }: ShoppingListUpdateListProps) {
  const { showSnackbar } = useSnackBar();
  const [selection, setSelection] = useState<string[]>([]);
  // Filtering the rows by the ticks gives row order and drops ids without a row: ticks [c, a] over
  // rows a, b, c become [a, c].
  const selectedIds = lists.map(({ id }) => id).filter((id) => selection.includes(id));

  const save = () =>
    selectedIds.length
      ? onSubmit(selectedIds)
      : showSnackbar(translate('screen.shopping_lists.validation.select_shopping_list'), 'warning');

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false}>
        <ListChoice lists={lists} selectedIds={selectedIds} onChange={setSelection} />
        {lists.length < MAX_LISTS && (
          <AddRow label="screen.shopping_lists.add_new_shopping_list" onPress={onCreateNew} />
        )}
      </ScrollView>
      <Button testID="save" mt="t2" loading={saving} onPress={save}>
        component.button.save
      </Button>
    </>
  );
}
