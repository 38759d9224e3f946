import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useRef } from 'react';
import { useForm, type UseFormProps } from 'react-hook-form';
import type { AnyObjectSchema } from 'yup';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Input, type InputHandle, type InputProps } from '@/components/Input/Input';
import { translate, type TranslationKey } from '@/translations';

type Values = { value: string };

interface OneFieldSheetProps {
  isOpen: boolean;
  title: TranslationKey;
  buttonLabel: TranslationKey;
  buttonTestID: string;
  /** The current text. The sheet always opens with it. */
  value: string;
  /** Validates an object whose `value` is the text. */
  schema: AnyObjectSchema;
  /** When the text is validated. */
  mode?: UseFormProps['mode'];
  input: Partial<InputProps<Values>>;
  onClose: () => void;
  onSave: (value: string) => void;
}

/** A sheet to enter or edit a single text. */
export function OneFieldSheet({
  isOpen,
  title,
  buttonLabel,
  buttonTestID,
  value,
  schema,
  mode = 'all',
  input,
  onClose,
  onSave,
}: OneFieldSheetProps) {
  const field = useRef<InputHandle>(null);
  const { control, reset, handleSubmit } = useForm<Values>({
    defaultValues: { value },
    mode,
    resolver: yupResolver(schema),
  });
  useEffect(() => {
    if (isOpen) reset({ value });
  }, [isOpen, value, reset]);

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
        // The return key of a multiline field must not save.
        onSubmitEditing={input.multiline ? undefined : () => void save()}
      />
      <Button testID={buttonTestID} onPress={() => void save()}>
        {buttonLabel}
      </Button>
    </BottomSheetNew>
  );
}
