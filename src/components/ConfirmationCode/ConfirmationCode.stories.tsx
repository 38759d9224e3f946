/*
 * Shows the code field inside a small form, because it needs a `control` to read and write its
 * value. `value` only seeds the form's defaults, while `error` is set by an effect after the first
 * render.
 */
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { ConfirmationCode } from './ConfirmationCode';

function ConfirmationCodeStory({ value, error }: { value: string; error?: string }) {
  const { control, setError } = useForm({ defaultValues: { code: value } });
  useEffect(() => {
    if (error) setError('code', { message: error });
  }, [error, setError]);
  return <ConfirmationCode name="code" control={control} />;
}

export default { title: 'ConfirmationCode', component: ConfirmationCodeStory, args: { value: '' } };

export const Empty = {};
export const Partial = { args: { value: '482' } };
export const WithError = { args: { value: '482913', error: 'errors.invalid_form' } };
