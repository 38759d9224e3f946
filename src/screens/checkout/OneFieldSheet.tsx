/*
 * Shows a bottom sheet with a form of one text field and a save button. Opening it loads the
 * current value, and saving hands the validated text to the caller and closes the sheet. The
 * caller owns both the value and the open state.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { ObjectSchema } from 'yup';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Input, type FieldReference, type InputProps } from '@/components/Input/Input';
import { translate, type TranslationKey } from '@/translations';

type Values = { value: string };

interface OneFieldSheetProps {
  isOpen: boolean;
  title: TranslationKey;
  buttonLabel: TranslationKey;
  buttonTestID: string;
  /** The one in force: each opening starts from it. */
  value: string;
  schema: ObjectSchema<Values>;
  /**
   * Spread before the sheet's own props, so it can't replace the field's name, control or submit
   * action.
   */
  input: Partial<InputProps<Values>>;
  onClose: () => void;
  onSave: (value: string) => void;
}

/** Changes one text of the order. */
export function OneFieldSheet({
  isOpen,
  title,
  buttonLabel,
  buttonTestID,
  value,
  schema,
  input,
  onClose,
  onSave,
}: OneFieldSheetProps) {
  const field = useRef<FieldReference>(null);
  const { control, reset, handleSubmit } = useForm({
    defaultValues: { value },
    mode: 'all',
    resolver: yupResolver(schema),
  });
  // The default is read only on the first mount, while the sheet can stay mounted when closed.
  // Without this reset, a text that was typed and abandoned would be there again at the next
  // opening.
  useEffect(() => {
    if (isOpen) reset({ value });
  }, [isOpen, value, reset]);

  // Runs its callback only if the schema accepts the text; otherwise the sheet stays open with the
  // error.
  const save = handleSubmit((values) => {
    onSave(values.value);
    onClose();
  });

  return (
    <BottomSheetNew open={isOpen} onClose={onClose} title={title} autoFocusInputRef={field}>
      <Input
        {...input}
        ref={field}
        bottomSheet
        name="value"
        control={control}
        accessibilityLabel={translate(title)}
        returnKeyType="done"
        onSubmitEditing={() => void save()}
      />
      <Button testID={buttonTestID} onPress={() => void save()}>
        {buttonLabel}
      </Button>
    </BottomSheetNew>
  );
}
