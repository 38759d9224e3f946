/*
 * Holds the password form's state and runs its submission, shared through a context. A submit
 * prepares the biometric credential, logs in, updates the saved login, reports the event and
 * finally hands the session to `onLoggedIn`. A refused password becomes an error on the input,
 * other failures a message.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { type ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { boolean, object, string } from 'yup';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { useLoginMutation } from '@/api';
import { exceptionName, outcomeOf } from '@/client/operations';
import { useBiometric } from '@/hooks/useBiometric';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { requiredContext } from '@/utils/requiredContext';
import { useAuth } from './AuthContext';

/**
 * A password made only of spaces is trimmed to nothing and counts as missing.
 */
const passwordSchema = object({
  password: string().trim().required('common.password_forms.password.validation.required'),
  useBiometric: boolean().required(),
});

function usePasswordLogin() {
  const { checkedUser, onLoggedIn } = useAuth();
  const { supportBiometric, prepareCredential } = useBiometric();
  const { sendEvent, sendStandardEvent } = useFacebook();
  const { showUnexpectedError } = useSnackBar();
  const [login] = useLoginMutation();

  const passwordForm = useForm({
    mode: 'onChange',
    defaultValues: { password: '', useBiometric: false },
    resolver: yupResolver(passwordSchema),
  });

  const submit = passwordForm.handleSubmit(async ({ password, useBiometric }) => {
    const username = checkedUser?.username ?? '';
    // Nothing is saved or deleted yet: the returned function does that after the login, so a wrong
    // password leaves the saved login alone.
    const updateCredential = await prepareCredential(useBiometric);
    const result = await login({
      variables: { username, password },
      onError(error) {
        // If the password is this short, the back end refuses it without naming the reason.
        const isTooShort = outcomeOf(error) !== 'lost' && passwordForm.getValues('password').length <= 4;
        if (exceptionName(error) !== 'InvalidPasswordError' && !isTooShort) {
          return showUnexpectedError();
        }
        const message = 'common.password_forms.password.validation.invalid';
        passwordForm.setError('password', { message }, { shouldFocus: true });
      },
    });
    // `onError` has dealt with the failure, and the form stays open for another try.
    if (!result.data) return;

    // Finished before `onLoggedIn`, which leaves this screen.
    await updateCredential({ username, password });
    sendEvent({ eventName: EVENTS.LOGIN, args: [{ Realizou: 'Login' }] });
    sendStandardEvent('Subscribe', { Description: 'Login' });
    onLoggedIn(result.data.login);
  });
  // Covers a second press that comes before `isSubmitting` has been rendered.
  const [onSubmit] = useSingleRun(() => submit());

  return {
    passwordForm,
    onSubmit,
    hasBiometric: supportBiometric,
  };
}

export const [PasswordFormContext, usePasswordForm] =
  requiredContext<ReturnType<typeof usePasswordLogin>>('PasswordFormProvider');

export const PasswordFormProvider = ({ children }: { children: ReactNode }) => (
  <PasswordFormContext value={usePasswordLogin()}>{children}</PasswordFormContext>
);
