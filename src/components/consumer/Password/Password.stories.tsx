/*
 * Shows the password field above its rules. The field needs a `control`, so the story has a form
 * of its own, with a password already in it for the button to reveal.
 */
import { useForm } from 'react-hook-form';
import { PasswordInput } from './PasswordInput';
import { PasswordRules } from './PasswordRules';

function NewPassword() {
  const { control } = useForm({ defaultValues: { password: 'uma-senha' } });
  return (
    <>
      <PasswordInput
        name="password"
        control={control}
        label="common.password_forms.new_password.label"
        autoComplete="new-password"
      />
      <PasswordRules />
    </>
  );
}

export default { title: 'PasswordInput', component: NewPassword };

export const Basic = {};
