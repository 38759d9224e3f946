/*
 * Changes the shopper's password from a form of three linked fields. A hook owns the schema, the
 * form and the submission, and the component binds the inputs and the button to what it returns.
 * Input is checked on each change, and only a valid form reaches the mutation. A success then
 * removes the saved biometric credential, shows a message and goes back, in that order. A rejected
 * current password becomes an error on its field, while other failures go to the snack bar.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useForm, useFormState } from 'react-hook-form';
import { object, string } from 'yup';
import { useChangePasswordMutation } from '@/api';
import { exceptionName } from '@/client/operations';
import { Button } from '@/components/Button/Button';
import { confirmationRule, newPasswordRule, revalidate } from '@/components/consumer/Password/newPassword';
import { PasswordInput } from '@/components/consumer/Password/PasswordInput';
import { PasswordRules } from '@/components/consumer/Password/PasswordRules';
import { Screen } from '@/components/Screen/Screen';
import { Text } from '@/components/Text/Text';
import { useBiometric } from '@/hooks/useBiometric';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';

/**
 * The last two rules take the name of another field, so a field can become invalid while its own
 * text stays the same. That is why the inputs call `revalidate` for the field that depends on
 * them: typing the new password again as the current one must turn the new one invalid.
 */
const changePasswordSchema = object({
  currentPassword: string().required('common.password_forms.password.validation.required'),
  newPassword: newPasswordRule('currentPassword'),
  confirmPassword: confirmationRule('newPassword'),
});

function useChangePassword() {
  const { back } = useNavigator();
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const { deleteCredential } = useBiometric();
  const [changePassword] = useChangePasswordMutation();
  const changePasswordForm = useForm({
    mode: 'onChange',
    defaultValues: { currentPassword: '', newPassword: '', confirmPassword: '' },
    resolver: yupResolver(changePasswordSchema),
  });

  // Empties the three fields, so that typed passwords don't outlive the session in this form.
  useOnSessionEnd(() => changePasswordForm.reset());

  const submit = changePasswordForm.handleSubmit(async ({ currentPassword, newPassword }) => {
    const { data } = await changePassword({
      variables: { oldPassword: currentPassword, newPassword },
      onError(error) {
        if (exceptionName(error) !== 'PasswordNotMatchError') return showUnexpectedError(error);
        const message = 'common.password_forms.current_password.validation.incorrect';
        // Focus moves to the rejected field. The error is set by hand, so it stays until the field
        // is validated again, which typing in it does.
        changePasswordForm.setError('currentPassword', { message }, { shouldFocus: true });
      },
    });
    // After a failure there is no data, so the saved credential and the screen stay as they are
    // and the shopper can retry.
    if (!data) return;
    // The saved credential still holds the old password, so it has to go before the change is
    // announced.
    await deleteCredential();
    showSnackbar(translate('screen.change_password.changed_password'), 'success');
    back();
  });
  // The keyboard's done key and the button both end here, and a double press sends one mutation.
  const [onSubmit] = useSingleRun(() => submit());

  return { changePasswordForm, onSubmit };
}

export function ChangePassword() {
  useRedirectToLogin();
  const { changePasswordForm, onSubmit } = useChangePassword();
  const { control, setFocus } = changePasswordForm;
  const { isValid, isSubmitting, errors } = useFormState({ control });

  return (
    <Screen backgroundColor="white" bgStatusBar="client.primary.backgroundColor">
      <Text fontSize="md" textAlign="center" alignSelf="center" maxWidth={250} mb="t6">
        screen.change_password.subtitle
      </Text>
      <PasswordInput
        name="currentPassword"
        control={control}
        label="common.password_forms.current_password.label"
        testID="current_password_input"
        autoComplete="current-password"
        returnKeyType="next"
        onChangeText={() => revalidate(changePasswordForm, 'newPassword')}
        onSubmitEditing={() => setFocus('newPassword')}
      />
      <PasswordInput
        name="newPassword"
        control={control}
        label="common.password_forms.new_password.label"
        testID="new_password_input"
        autoComplete="new-password"
        returnKeyType="next"
        onChangeText={() => revalidate(changePasswordForm, 'confirmPassword')}
        onSubmitEditing={() => setFocus('confirmPassword')}
      />
      <PasswordInput
        name="confirmPassword"
        control={control}
        label="common.password_forms.confirm_password.label"
        testID="confirm_password_input"
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={isSubmitting ? undefined : onSubmit}
      />
      <PasswordRules />
      <Button
        testID="change_password_button"
        // `isValid` ignores an error that was set by hand, as when the back end rejected the current password.
        disabled={!isValid || Boolean(errors.currentPassword)}
        loading={isSubmitting}
        onPress={onSubmit}
      >
        screen.change_password.button_label
      </Button>
    </Screen>
  );
}
