/*
 * Asks for the name of a new shopping list and hands it to `onSubmit` once the schema accepts it;
 * an invalid name does not reach the caller.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useForm } from 'react-hook-form';
import { ListNameForm } from '@/components/lists/ListNameForm/ListNameForm';
import { shoppingListNameSchema } from '@/components/lists/shoppingListName';

export function ShoppingListCreateForm({ saving, onSubmit }: { saving: boolean; onSubmit: (name: string) => void }) {
  // With mode 'all', validation runs on change and on blur, not just on submit.
  const { control, handleSubmit } = useForm({
    mode: 'all',
    defaultValues: { name: '' },
    resolver: yupResolver(shoppingListNameSchema),
  });

  return (
    <ListNameForm
      control={control}
      isSaving={saving}
      onSubmit={() => void handleSubmit(({ name }) => onSubmit(name))()}
      testID="shopping_list_name"
      buttonTestID="save_shopping_list_name"
    />
  );
}
