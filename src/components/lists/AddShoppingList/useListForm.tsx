import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { AddShoppingList } from './AddShoppingList';
import type { AddShoppingListProps } from './useAddShoppingList';

/** Returns a function that opens the form for a new list, or for renaming the list `id`. */
export function useListForm() {
  const { showBottomSheet } = useSheetService();
  return (props: AddShoppingListProps) =>
    showBottomSheet({
      title: `screen.shopping_lists.${props.id ? 'edit' : 'create'}_shopping_list_title`,
      enableDynamicSizing: true,
      content: () => <AddShoppingList {...props} />,
    });
}
