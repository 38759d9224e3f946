/*
 * Shows the password step: the username that was found, the input, a box for biometrics if the
 * device supports them, the link to the recovery and the submit button. The provider around it
 * owns the form's values and the submission; the inner component subscribes to them and draws the
 * controls. The recovery link goes through the login's shared state, which then changes the form.
 */
import { useFormState } from 'react-hook-form';
import { Button } from '@/components/Button/Button';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { PasswordInput } from '@/components/consumer/Password/PasswordInput';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';
import { useAuth } from './AuthContext';
import { PasswordFormProvider, usePasswordForm } from './PasswordFormProvider';
import { validatedUsername } from './username';

/** Asks registered shoppers for their password. */
export const PasswordForm = () => (
  <PasswordFormProvider>
    <Form />
  </PasswordFormProvider>
);

/**
 * A component of its own, because `usePasswordForm` needs the provider to be above its caller.
 */
function Form() {
  // `isCheckingConsumer` is also true while the recovery channels are being fetched, so the link
  // can't be pressed again during its own request.
  const { checkedUser, getPasswordRecoveryChannels, isCheckingConsumer } = useAuth();
  // Without support the box isn't drawn, and `useBiometric` keeps its default of false.
  const { passwordForm, onSubmit, hasBiometric } = usePasswordForm();
  const { control } = passwordForm;
  // During a submission the button shows that it is loading and the keyboard's done key does
  // nothing.
  const { isValid, isSubmitting, errors } = useFormState({ control });
  const username = validatedUsername(checkedUser?.username ?? '');

  return (
    <>
      <Text fontSize="md" textAlign="center" mb="t5" i18nProps={{ username }}>
        screen.auth.password_form.username_found_prefix
      </Text>
      <PasswordInput
        name="password"
        control={control}
        label="common.password_forms.password.label"
        placeholder={translate('common.password_forms.password.placeholder')}
        testID="loginInputPasswordForm"
        accessibilityLabel={translate('accessibility.screen.auth.components.password_form.password_input')}
        autoFocus
        autoComplete="current-password"
        returnKeyType="done"
        onSubmitEditing={isSubmitting ? undefined : onSubmit}
        ContainerProps={{ mb: 't2' }}
      />
      {hasBiometric && <Checkbox name="useBiometric" control={control} label="common.use_biometric" />}
      <Touchable
        testID="forgotPasswordButton"
        accessibilityLabel={translate('screen.auth.password_form.forgot_password_button')}
        alignSelf="flex-end"
        justifyContent="center"
        minHeight={44}
        mb="t2"
        disabled={isCheckingConsumer}
        onPress={getPasswordRecoveryChannels}
      >
        <Text fontSize="xs" textDecoration="underline">
          screen.auth.password_form.forgot_password_button
        </Text>
      </Touchable>
      <Button
        testID="loginButtonPasswordForm"
        accessibilityLabel={translate('accessibility.screen.auth.components.password_form.password_button')}
        // `isValid` ignores the error that `setError` adds when the back end refuses a password.
        disabled={!isValid || Boolean(errors.password)}
        loading={isSubmitting}
        onPress={onSubmit}
      >
        screen.auth.password_form.login_button
      </Button>
    </>
  );
}
