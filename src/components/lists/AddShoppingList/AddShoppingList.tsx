import { useFormState } from 'react-hook-form';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Input } from '@/components/Input/Input';
import { useAddShoppingList, type AddShoppingListProps } from './useAddShoppingList';

/** Content of the shared sheet: makes a list, or gives one a new name. */
export function AddShoppingList(props: AddShoppingListProps) {
  const { form, handleSubmit, isLoading } = useAddShoppingList(props);
  const { isValid } = useFormState({ control: form.control });

  return (
    <Container>
      <Input
        bottomSheet
        canClear
        control={form.control}
        name="name"
        label="screen.shopping_lists.list_name"
        testID="inputShoppingListName"
        nativeID="shopping_lis_name"
        returnKeyType="done"
        onSubmitEditing={handleSubmit}
      />
      <Button testID="saveShoppingListName" loading={isLoading} disabled={!isValid} onPress={handleSubmit}>
        component.button.save
      </Button>
    </Container>
  );
}
