/*
 * Renders the name input and save button around a form that the caller owns. Both the keyboard's
 * done key and the button call the same `onSubmit`; this component neither validates nor saves.
 */
import { useFormState, type Control } from 'react-hook-form';
import { Button } from '@/components/Button/Button';
import { Input, type InputProps } from '@/components/Input/Input';

interface ListNameFormProps extends Pick<InputProps<{ name: string }>, 'testID' | 'nativeID'> {
  /** From a form that `shoppingListNameSchema` validates. */
  control: Control<{ name: string }>;
  isSaving: boolean;
  onSubmit: () => void;
  buttonTestID: string;
}

/** The name field of a list, with its save button. */
export function ListNameForm({ control, isSaving, onSubmit, buttonTestID, ...input }: ListNameFormProps) {
  // Only the button heeds this: the done key can submit an invalid name, so `onSubmit` has to
  // validate again.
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
