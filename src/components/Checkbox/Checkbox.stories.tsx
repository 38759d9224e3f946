/*
 * Storybook entries for `Checkbox`. `CheckboxStory` gives it a real form with one field, and turns
 * the `value` and `error` args into that field's default value and error.
 */
import { useEffect, type ComponentProps } from 'react';
import { useForm } from 'react-hook-form';
import { Checkbox } from './Checkbox';

type Props = Omit<ComponentProps<typeof Checkbox<{ field: boolean }>>, 'name' | 'control'>;

function CheckboxStory({ value, error, ...props }: Props & { value: boolean; error?: string }) {
  const { control, setError } = useForm({ defaultValues: { field: value } });
  // `setError` updates the form's state, so it runs after the render and not during it.
  useEffect(() => {
    if (error) setError('field', { message: error });
  }, [error, setError]);
  return <Checkbox name="field" control={control} {...props} />;
}

export default {
  title: 'Checkbox',
  component: CheckboxStory,
  args: { value: false, label: 'common.use_biometric' },
  argTypes: { onValueChange: { action: 'changed' } },
};

export const Unchecked = {};
export const Checked = { args: { value: true } };
/**
 * Needs both args: without `showError` the field's error isn't displayed.
 */
export const WithError = { args: { showError: true, error: 'errors.invalid_form' } };
