/*
 * Takes the recovery code and has it validated without a submit button: an effect watches the
 * field and sends the code once it's complete, by the mutation that belongs to the selected
 * channel. An accepted code is handed to the auth context, and then the form for the new password
 * opens. The button only requests another code, and is disabled while the channel's waiting time
 * runs.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useEffectEvent } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { object, string } from 'yup';
import { useValidatePasswordRecoverTokenMutation, useValidateSmsPasswordRecoverMutation } from '@/api';
import { exceptionName } from '@/client/operations';
import { Button } from '@/components/Button/Button';
import { ConfirmationCode } from '@/components/ConfirmationCode/ConfirmationCode';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { useAuth } from '../AuthContext';
import { CommonHelpInfo } from '../CommonHelpInfo';

/**
 * Shared by the schema and the effect that sends the code, so both agree on when it's complete.
 */
const CODE_LENGTH = 6;

const confirmTokenSchema = object({
  token: string().defined().min(CODE_LENGTH, 'screen.auth.confirm_token_form.validation.required'),
});

/**
 * Keyed by exception name. A name that isn't listed, or none at all, falls back to the text for
 * unexpected errors in validate.
 */
const refusalTexts: Record<string, string> = {
  InvalidPhoneValidationError: 'screen.auth.confirm_token_form.validation.invalid_code',
  ExpiredPhoneValidationCodeError: 'screen.auth.confirm_token_form.validation.expired_code',
};

function useConfirmTokenForm() {
  const { checkedUser, selectedRecoveryChannel: channel, passwordRecoveryInfo: info, ...auth } = useAuth();
  const { showUnexpectedError } = useSnackBar();
  // Failures are read from the returned error in validate and shown at the field, so these
  // callbacks have nothing to do.
  const [validateByEmail] = useValidatePasswordRecoverTokenMutation({ onError: () => {} });
  const [validateBySms] = useValidateSmsPasswordRecoverMutation({ onError: () => {} });
  const { control, setError, reset } = useForm({
    mode: 'onChange',
    defaultValues: { token: '' },
    resolver: yupResolver(confirmTokenSchema),
  });

  // A new code empties the field, which also makes the answer to a code still being validated
  // outdated. The outcome 'outdated' ends without a message.
  const [onResendCode] = useSingleRun(async () => {
    const outcome = await auth.requestCode(channel);
    if (outcome === 'requested') reset();
    else if (outcome !== 'outdated') showUnexpectedError();
  });

  // Shoppers who log in with an e-mail address skip the form that requests the code, so it's requested here.
  const onOpen = useEffectEvent(() => {
    // Reopening the form during the waiting time, or while a request is running, must not send
    // another code.
    const isDue = auth.recoveryRetryAfter.email <= 0 && !auth.isRequestingCode;
    if (channel === 'email' && checkedUser?.type === 'EMAIL' && isDue) onResendCode();
  });
  useEffect(() => onOpen(), []);

  // Takes isCurrent as a function, because its value has to be read after the await, not when the
  // call starts.
  const validate = useEffectEvent(async (code: string, isCurrent: () => boolean) => {
    const { data, error } = await (channel === 'email'
      ? validateByEmail({ variables: { consumerId: info.consumerId ?? '', token: code } })
      : validateBySms({ variables: { requestId: info.requestId ?? '', code } }));
    // If the shopper deletes the sixth character while the request runs, the effect's cleanup has
    // made this false, and the answer is dropped instead of changing the form.
    if (!isCurrent()) return;
    if (!data) {
      const text = refusalTexts[exceptionName(error) ?? ''];
      return setError('token', { message: text ?? 'screen.auth.confirm_token_form.validation.unexpected_error' });
    }
    // The code is handed over before the form changes, because NewPasswordForm needs it to confirm
    // the password.
    auth.onCodeAccepted(code);
    auth.onChangeActiveForm('newPasswordForm');
  });
  const token = useWatch({ control, name: 'token' });
  // Five characters do nothing; the sixth starts the validation. Each change of the token first
  // runs the cleanup of the previous one.
  useEffect(() => {
    let isCurrent = true;
    if (token.length === CODE_LENGTH) void validate(token, () => isCurrent);
    return () => void (isCurrent = false);
  }, [token]);

  return { control, onResendCode };
}

/** Asks for the code, and validates it as soon as it's complete. */
export function ConfirmTokenForm() {
  const { selectedRecoveryChannel: channel, passwordRecoveryInfo, recoveryRetryAfter, isRequestingCode } = useAuth();
  const { control, onResendCode } = useConfirmTokenForm();
  const contact = passwordRecoveryInfo[channel];
  // With 30 seconds left, the button is disabled and its label gets 30; at 0 it's enabled and the
  // label gets an empty text instead of "0".
  const seconds = recoveryRetryAfter[channel];

  return (
    <>
      {contact ? (
        <Text fontSize="md" textAlign="center" mb="t4" i18nProps={{ [channel]: contact }}>
          {`screen.auth.confirm_token_form.${channel}.title`}
        </Text>
      ) : null}
      <Text fontWeight="500" textAlign="center" mb="t3">
        screen.auth.confirm_token_form.subtitle
      </Text>
      <Container width="100%" maxWidth={360} alignSelf="center" mb="t5">
        <ConfirmationCode name="token" control={control} />
      </Container>
      <Button
        testID="confirmRecoveryTokenButton"
        accessibilityLabel={translate('accessibility.component.forget_password.recovery_methods.confirm_token')}
        disabled={seconds > 0}
        loading={isRequestingCode}
        onPress={onResendCode}
      >
        {translate('screen.auth.confirm_token_form.button_label', { time: seconds || '' })}
      </Button>
      <CommonHelpInfo />
    </>
  );
}
