/*
 * Shows the input with its masks, states and additions at the end of the field. `Input` takes its
 * value from a form, so a wrapper creates a form with one field and turns the args `value` and
 * `error` into its state.
 */
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Input, type InputProps } from './Input';

/**
 * Args of the wrapper, which don't reach `Input` as props.
 */
interface Example {
  value: string;
  error?: string;
}

function InputStory({ value, error, ...props }: Omit<InputProps<{ field: string }>, 'name' | 'control'> & Example) {
  // The form reads its default values once, so changing `value` later doesn't change the field.
  const { control, setError } = useForm({ defaultValues: { field: value } });
  // An error isn't part of the default values, so it's set after the first render.
  useEffect(() => {
    if (error) setError('field', { message: error });
  }, [error, setError]);
  return <Input name="field" control={control} {...props} />;
}

export default {
  title: 'Input',
  component: InputStory,
  args: {
    value: '',
    label: 'screen.store_forms.form.name.label',
    placeholder: 'Digite o seu nome',
    canClear: true,
  },
  argTypes: { onChangeText: { action: 'changed' } },
};

export const Empty = {};
export const Filled = { args: { value: 'Maria José da Conceição', required: true } };
export const WithError = { args: { value: 'M', error: 'screen.store_forms.form.name.validation.regex' } };
/**
 * It inherits `canClear`, but a read-only field has no clear button.
 */
export const ReadOnly = { args: { value: 'Maria José da Conceição', editable: false } };
/**
 * The spinner takes the place of the clear button.
 */
export const Loading = { args: { value: '01310-100', mask: 'CEP', loading: true } };
export const Money = { args: { value: 'R$ 50,00', mask: 'CURRENCY', inputMode: 'numeric' } };
export const Phone = { args: { value: '(11) 99999-8888', mask: 'PHONE', inputMode: 'tel' } };
/**
 * This too inherits `canClear`: the suffix takes precedence over the clear button.
 */
export const WithSuffix = {
  args: {
    value: '4111 1111 1111 1111',
    mask: 'CREDIT_CARD',
    SuffixComponent: () => <AwesomeIcon icon="credit-card" />,
  },
};
/**
 * The counter shows the length of the text against `maxLength`.
 */
export const Long = { args: { multiline: true, height: 120, characterCount: true, maxLength: 200 } };
