/*
 * Sets the new password with the recovery code, then logs in with the same password. These are two
 * requests, and the second can fail after the first has succeeded. The isSet state remembers that
 * point: it locks the fields and makes the next submit go straight to the login. Between the two,
 * the login saved on the device is deleted.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { object } from 'yup';
import { useConfirmPasswordRecoverMutation, useConfirmSmsPasswordRecoverMutation, useLoginMutation } from '@/api';
import { Button } from '@/components/Button/Button';
import { confirmationRule, newPasswordRule, revalidate } from '@/components/consumer/Password/newPassword';
import { PasswordInput } from '@/components/consumer/Password/PasswordInput';
import { PasswordRules } from '@/components/consumer/Password/PasswordRules';
import { Text } from '@/components/Text/Text';
import { useBiometric } from '@/hooks/useBiometric';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { useAuth } from '../AuthContext';

/**
 * The confirmation depends on newPassword, so the first field calls revalidate on each change: two
 * equal entries stop matching once the first one is edited.
 */
const newPasswordSchema = object({ newPassword: newPasswordRule(), confirmPassword: confirmationRule('newPassword') });

function useNewPasswordForm() {
  const { checkedUser, selectedRecoveryChannel, passwordRecoveryInfo, onLoggedIn } = useAuth();
  const { deleteCredential } = useBiometric();
  const { showUnexpectedError } = useSnackBar();
  // The error is shown by this callback; the callers below merely see that data is missing and
  // stop.
  const [confirmByEmail] = useConfirmPasswordRecoverMutation({ onError: showUnexpectedError });
  const [confirmBySms] = useConfirmSmsPasswordRecoverMutation({ onError: showUnexpectedError });
  const [login] = useLoginMutation({ onError: showUnexpectedError });
  // A code works only once: if the login fails after that, only the login is retried.
  const [isSet, setIsSet] = useState(false);
  const newPasswordForm = useForm({
    mode: 'onChange',
    defaultValues: { newPassword: '', confirmPassword: '' },
    resolver: yupResolver(newPasswordSchema),
  });

  // Resolves to true once the password is set, and to false if the request failed. In that case
  // isSet stays false, so the next submit sends the code again.
  const setPassword = async (password: string) => {
    // The e-mail channel identifies the recovery by consumerId, the SMS channel by requestId; the
    // code goes with either.
    const { consumerId = '', requestId = '', recoveryCode: code = '' } = passwordRecoveryInfo;
    const context = { username: checkedUser?.username };
    const { data } = await (selectedRecoveryChannel === 'email'
      ? confirmByEmail({ variables: { consumerId, token: code, password }, context })
      : confirmBySms({ variables: { requestId, code, password }, context }));
    if (!data) return false;
    // Set before the deletion is awaited, so that a deletion that fails can't cause the code to be
    // sent a second time.
    setIsSet(true);
    // The biometric login sends the saved credential as it is, so one saved before the password
    // changed must not stay behind.
    await deleteCredential();
    return true;
  };

  // On the first submit isSet is false, so setPassword runs and the login follows. If that login
  // fails, the next submit finds isSet true, skips setPassword and repeats the login alone.
  const submit = newPasswordForm.handleSubmit(async ({ newPassword: password }) => {
    if (!isSet && !(await setPassword(password))) return;
    const { data } = await login({ variables: { username: checkedUser?.username ?? '', password } });
    if (data) onLoggedIn(data.login, { returns: true });
  });
  const [onSubmit] = useSingleRun(() => submit());

  return { newPasswordForm, onSubmit, isSet };
}

/** Sets the password and logs in with it. */
export function NewPasswordForm() {
  const { newPasswordForm, onSubmit, isSet } = useNewPasswordForm();
  const { control, setFocus } = newPasswordForm;
  // Since submit awaits both requests, isSubmitting covers the whole sequence, not just the first
  // one.
  const { isValid, isSubmitting } = useFormState({ control });
  // Once the password is set, the field must keep it: the login is retried with it.
  const editable = !isSet && !isSubmitting;

  // The keyboard leads from the first field to the second and submits from there. That last key
  // ignores the button's loading state, so it's switched off separately during a submit.
  return (
    <>
      <Text fontSize="md" textAlign="center" mb="t5">
        screen.auth.new_password_form.title
      </Text>
      <PasswordInput
        name="newPassword"
        control={control}
        label="common.password_forms.new_password.label"
        placeholder={translate('common.password_forms.new_password.placeholder')}
        testID="newPasswordFormInput"
        accessibilityLabel={translate('accessibility.component.new_password.input')}
        autoComplete="new-password"
        autoFocus
        editable={editable}
        returnKeyType="next"
        onChangeText={() => revalidate(newPasswordForm, 'confirmPassword')}
        onSubmitEditing={() => setFocus('confirmPassword')}
      />
      <PasswordInput
        name="confirmPassword"
        control={control}
        label="common.password_forms.confirm_password.label"
        placeholder={translate('common.password_forms.confirm_password.placeholder')}
        testID="enterAgainNewPasswordFormInput"
        accessibilityLabel={translate('accessibility.component.new_password.input_again')}
        autoComplete="new-password"
        editable={editable}
        returnKeyType="done"
        onSubmitEditing={isSubmitting ? undefined : onSubmit}
      />
      <PasswordRules />
      <Button
        testID="confirmNewPasswordFormButton"
        accessibilityLabel={translate('accessibility.component.new_password.button')}
        disabled={!isValid}
        loading={isSubmitting}
        onPress={onSubmit}
      >
        screen.auth.new_password_form.button_label
      </Button>
    </>
  );
}
