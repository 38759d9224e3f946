/*
 * Connects the name form to the hook that validates and saves: the control, busy flag and submit
 * handler pass straight through, so nothing about saving, errors or closing the sheet is decided
 * in this component.
 */
import { Container } from '@/components/Container/Container';
import { ListNameForm } from '../ListNameForm/ListNameForm';
import { useAddShoppingList, type AddShoppingListProps } from './useAddShoppingList';

/** Content of the shared sheet: creates or renames a shopping list. */
export function AddShoppingList(props: AddShoppingListProps) {
  const { form, handleSubmit, isLoading } = useAddShoppingList(props);

  return (
    <Container>
      <ListNameForm
        control={form.control}
        isSaving={isLoading}
        onSubmit={handleSubmit}
        testID="inputShoppingListName"
        nativeID="shopping_lis_name"
        buttonTestID="saveShoppingListName"
      />
    </Container>
  );
}
