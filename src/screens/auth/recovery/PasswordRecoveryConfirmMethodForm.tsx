/*
 * Has the shopper prove the selected contact by typing it in full before a code is sent. The
 * channel picks the schema, the keyboard and the texts. A submit goes through validation to
 * requestCode, whose outcome opens the code form, marks the field or shows a general error. The
 * link below the button leads to the other channel, or to the store's contacts if that channel
 * can't be used.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useForm, useFormState } from 'react-hook-form';
import { object, string } from 'yup';
import { Button } from '@/components/Button/Button';
import { Input } from '@/components/Input/Input';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useIsMounted } from '@/utils/useIsMounted';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { emailRegex } from '@/utils/validate';
import { useAuth } from '../AuthContext';
import { CommonHelpInfo } from '../CommonHelpInfo';
import type { RecoveryChannel } from './useRecovery';

/**
 * An e-mail address must pass yup's own check and emailRegex, which share one message. The
 * resolver passes on the trimmed address, so spaces around it don't reach requestCode. For SMS the
 * limits count the characters of the field's value and are inclusive: 11 and 16 pass, 10 and 17
 * don't.
 */
const confirmChannelSchema = {
  email: object({
    contact: string()
      .trim()
      .required('screen.auth.password_recovery_confirm_method_form.validation.email.required')
      .email('screen.auth.password_recovery_confirm_method_form.validation.email.invalid')
      .matches(emailRegex, 'screen.auth.password_recovery_confirm_method_form.validation.email.invalid'),
  }),
  sms: object({
    contact: string()
      .min(11, 'screen.auth.password_recovery_confirm_method_form.validation.sms.invalid')
      .max(16, 'screen.auth.password_recovery_confirm_method_form.validation.sms.invalid')
      .required('screen.auth.password_recovery_confirm_method_form.validation.sms.required'),
  }),
};

/**
 * Spread into the input for the channel; a mask is set for phone numbers alone.
 */
const fields = {
  email: { keyboardType: 'email-address', autoComplete: 'email' },
  sms: { keyboardType: 'numeric', autoComplete: 'tel', mask: 'PHONE' },
} as const;

/** Shows the e-mail address or phone number masked, has the shopper type it in full, and requests the code. */
export function PasswordRecoveryConfirmMethodForm() {
  const { selectedRecoveryChannel } = useAuth();
  // Changing the channel resets the form.
  return <Form key={selectedRecoveryChannel} channel={selectedRecoveryChannel} />;
}

/**
 * Relies on the channel staying the same while the component lives, which the key on Form ensures.
 * Otherwise useForm would keep an e-mail address that was already typed and check it against the
 * rules for phone numbers.
 */
function usePasswordRecoveryConfirmMethodForm(channel: RecoveryChannel) {
  const { requestCode, onChangeActiveForm, onChooseRecoveryChannel, ...auth } = useAuth();
  const { showUnexpectedError } = useSnackBar();
  const { control, handleSubmit, setError } = useForm({
    mode: 'onChange',
    defaultValues: { contact: '' },
    resolver: yupResolver(confirmChannelSchema[channel]),
  });

  const isMounted = useIsMounted();

  // Gets the contact after validation. Of the possible outcomes, a mismatch is the one the shopper
  // can correct here, so it goes to the field and the others to the general message.
  const request = async ({ contact }: { contact: string }) => {
    const outcome = await requestCode(channel, contact);
    // Switching the channel or leaving the form unmounts this component while the request may
    // still run. Without this check, the late answer would take the shopper to the code form from
    // wherever they are by then.
    if (!isMounted()) return;
    if (outcome === 'requested') return onChangeActiveForm('confirmTokenForm');
    if (outcome === 'doesNotMatch')
      setError('contact', {
        message: `screen.auth.password_recovery_confirm_method_form.validation.${channel}.does_not_match`,
      });
    else showUnexpectedError();
  };

  const [onSubmit] = useSingleRun(() => handleSubmit(request)());

  // With 'sms' selected and e-mail available, it switches to e-mail, and the other way round. With
  // 'sms' selected and no e-mail, neither condition holds and the store's contacts open.
  const toggleConfirmRecoveryChannel = () => {
    if (channel === 'sms' && auth.canRecoveryPasswordByEmail) onChooseRecoveryChannel('email');
    else if (channel === 'email' && auth.canRecoveryPasswordBySms) onChooseRecoveryChannel('sms');
    else onChangeActiveForm('storeContacts');
  };

  return { control, onSubmit, toggleConfirmRecoveryChannel };
}

function Form({ channel }: { channel: RecoveryChannel }) {
  const { checkedUser } = useAuth();
  const { control, onSubmit, toggleConfirmRecoveryChannel } = usePasswordRecoveryConfirmMethodForm(channel);
  // An error placed with setError doesn't change isValid, which comes from the schema. That's why
  // the button also looks at errors.contact: after a mismatch it stays disabled until the field
  // changes.
  const { isValid, isSubmitting, errors } = useFormState({ control });

  // The keyboard stays open after its submit key, so that key could be pressed again during a
  // request; isSubmitting takes the handler away for that time.
  return (
    <>
      <Text
        fontSize="md"
        textAlign="center"
      >{`screen.auth.password_recovery_confirm_method_form.${channel}.title`}</Text>
      <Text fontSize="md" fontWeight="700" textAlign="center" mt="t1" mb="t5">
        {/* In an array, because `Text` would parse "**" in a lone string as bold. */}
        {[channel === 'email' ? checkedUser?.hashedConsumerEmail : checkedUser?.hashedConsumerPhone]}
      </Text>
      <Input
        name="contact"
        control={control}
        label={`screen.auth.password_recovery_confirm_method_form.${channel}.label`}
        placeholder={translate(`screen.auth.password_recovery_confirm_method_form.${channel}.placeholder`)}
        testID="recoveyMethodInput"
        accessibilityLabel={translate('accessibility.component.forget_password.recovery_methods.input')}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        blurOnSubmit={false}
        onSubmitEditing={isSubmitting ? undefined : onSubmit}
        {...fields[channel]}
      />
      <Button
        testID="recoveyMethodButton"
        accessibilityLabel={translate('accessibility.component.forget_password.recovery_methods.button')}
        disabled={!isValid || Boolean(errors.contact)}
        loading={isSubmitting}
        onPress={onSubmit}
      >
        screen.auth.password_recovery_confirm_method_form.button_label
      </Button>
      <Touchable
        testID="recoveryMethodIncorrect"
        accessibilityLabel={translate('accessibility.component.forget_password.recovery_methods.incorrect', {
          method: channel,
        })}
        alignSelf="center"
        justifyContent="center"
        minHeight={44}
        mt="t2"
        onPress={toggleConfirmRecoveryChannel}
      >
        <Text fontWeight="600" textAlign="center" textDecoration="underline" color="info.color">
          {`screen.auth.password_recovery_confirm_method_form.${channel}.action_link`}
        </Text>
      </Touchable>
      <CommonHelpInfo />
    </>
  );
}
