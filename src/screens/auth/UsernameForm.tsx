/*
 * Draws the username step of the login: the input, its submit button, a biometric button when one
 * can be used, and the Google login. It keeps no state of its own. The form object and the
 * handlers come from UsernameFormProvider, which has to sit above the part that draws them. The
 * typed username and the biometric login share one busy flag, so while either runs, the other
 * controls here hold back.
 */
import { useFormState } from 'react-hook-form';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Input } from '@/components/Input/Input';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';
import { useAuth } from './AuthContext';
import { GoogleSocialLogin } from './GoogleSocialLogin';
import { UsernameFormProvider, useUsernameForm } from './UsernameFormProvider';

/** Asks for a tax number or an e-mail address. */
export const UsernameForm = () => (
  <UsernameFormProvider>
    <Form />
  </UsernameFormProvider>
);

/**
 * Kept apart from UsernameForm because a component can't read a context that it renders itself;
 * useUsernameForm needs the provider as an ancestor.
 */
function Form() {
  const { redirecting } = useAuth();
  const { usernameForm, usernameEnableForm, onSubmit, isValidating, ...biometric } = useUsernameForm();
  const { control } = usernameForm;
  // A username that the provider fills in is marked as dirty and validated, so the button below
  // can be enabled without any typing.
  const { isDirty, isValid } = useFormState({ control });

  // The keyboard's submit key bypasses the button and its loading state, so it gets its own check
  // of isValidating. An invalid username sent that way still stops in handleSubmit, which
  // validates before it calls onCheckConsumer.
  return (
    <>
      <Text fontSize="md" textAlign="center" mb="t5">
        {`screen.auth.username_form.login_message${redirecting ? '_redirecting' : ''}`}
      </Text>
      <Input
        name="username"
        control={control}
        label="screen.auth.username_form.username_label"
        placeholder={translate(usernameEnableForm.placeholder)}
        mask={usernameEnableForm.mask}
        testID="loginInputUsernameForm"
        accessibilityLabel={translate('accessibility.screen.auth.components.username_form.username_input')}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        returnKeyType="go"
        blurOnSubmit={false}
        onSubmitEditing={isValidating ? undefined : onSubmit}
      />
      <Button
        testID="loginButtonUsernameForm"
        accessibilityLabel={translate('accessibility.screen.auth.components.username_form.username_button')}
        disabled={!isDirty || !isValid}
        loading={isValidating}
        onPress={onSubmit}
      >
        screen.auth.username_form.button_label
      </Button>
      {biometric.hasBiometric && (
        <>
          <Separator mt="t6" />
          <Touchable
            testID="loginBiometric"
            accessibilityLabel={translate('screen.auth.login_biometric')}
            flexDirection="row"
            alignItems="center"
            justifyContent="center"
            gap="t2"
            minHeight={48}
            disabled={isValidating}
            onPress={biometric.onLoginWithBiometric}
          >
            <AwesomeIcon
              {...(biometric.isFingerPrint ? { icon: 'fingerprint' } : { icon: 'face-smile', type: 'regular' })}
            />
            <Text fontSize="md">screen.auth.login_biometric</Text>
          </Touchable>
        </>
      )}
      <GoogleSocialLogin />
    </>
  );
}
