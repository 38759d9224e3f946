/*
 * Connects the inputs to the form held by `ConsumerFormProvider`, so they must be rendered inside
 * it. `next` links one field to another by name and so sets what the return key does.
 */
import { Input, type InputProps } from '@/components/Input/Input';
import { useConsumerForm } from './ConsumerFormProvider';
import type { ConsumerFormValues } from './values';

type FieldProps = Omit<InputProps<ConsumerFormValues>, 'control'> & {
  /** The field that the return key focuses. */
  next?: keyof ConsumerFormValues;
};

/**
 * With a `next` field the input doesn't blur on return, which keeps the keyboard open while the
 * focus moves. The caller's props come last and so override these defaults.
 */
export function Field({ next, ...props }: FieldProps) {
  const { control, setFocus, colorScheme } = useConsumerForm();
  return (
    <Input
      control={control}
      labelColorScheme={colorScheme}
      canClear
      returnKeyType={next ? 'next' : 'done'}
      blurOnSubmit={!next}
      onSubmitEditing={next && (() => setFocus(next))}
      {...props}
    />
  );
}

export function EmailField(props: Pick<FieldProps, 'label' | 'testID' | 'next'>) {
  const { emailIsDisabled, isValidatingEmail } = useConsumerForm();
  return (
    <Field
      name="email"
      mask="EMAIL"
      keyboardType="email-address"
      autoComplete="email"
      autoCapitalize="none"
      autoCorrect={false}
      editable={!emailIsDisabled}
      loading={isValidatingEmail}
      {...props}
    />
  );
}
