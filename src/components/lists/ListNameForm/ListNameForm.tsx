import { useFormState, type Control } from 'react-hook-form';
import { Button } from '@/components/Button/Button';
import { Input, type InputProps } from '@/components/Input/Input';

interface ListNameFormProps extends Pick<InputProps<{ name: string }>, 'testID' | 'nativeID'> {
  /** Of a form that keeps to `shoppingListNameSchema`. */
  control: Control<{ name: string }>;
  isSaving: boolean;
  onSubmit: () => void;
  buttonTestID: string;
}

/** What a sheet shows to name a list. */
export function ListNameForm({ control, isSaving, onSubmit, buttonTestID, ...input }: ListNameFormProps) {
  const { isValid } = useFormState({ control });
  return (
    <>
      <Input
        {...input}
        bottomSheet
        canClear
        control={control}
        name="name"
        label="screen.shopping_lists.list_name"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
      <Button testID={buttonTestID} loading={isSaving} disabled={!isValid} onPress={onSubmit}>
        component.button.save
      </Button>
    </>
  );
}
