import { yupResolver } from '@hookform/resolvers/yup';
import { useForm, useFormState } from 'react-hook-form';
import { Button } from '@/components/Button/Button';
import { Input } from '@/components/Input/Input';
import { shoppingListNameSchema } from '@/components/lists/shoppingListName';

export function ShoppingListCreateForm({ saving, onSubmit }: { saving: boolean; onSubmit: (name: string) => void }) {
  const { control, handleSubmit } = useForm({
    mode: 'all',
    defaultValues: { name: '' },
    resolver: yupResolver(shoppingListNameSchema),
  });
  const { isValid } = useFormState({ control });
  const submit = () => void handleSubmit(({ name }) => onSubmit(name))();

  return (
    <>
      <Input
        bottomSheet
        canClear
        control={control}
        name="name"
        label="screen.shopping_lists.list_name"
        testID="shopping_list_name"
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <Button testID="save_shopping_list_name" loading={saving} disabled={!isValid} onPress={submit}>
        component.button.save
      </Button>
    </>
  );
}
