import { yupResolver } from '@hookform/resolvers/yup';
import { useState, type ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { boolean, object, string } from 'yup';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { useLoginMutation } from '@/api';
import { exceptionName } from '@/client/operations';
import { useBiometric } from '@/hooks/useBiometric';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';
import { useAuth } from './AuthContext';

const passwordSchema = object({
  password: string().trim().required('common.password_forms.password.validation.required'),
  useBiometric: boolean().required(),
});

function useForms() {
  const { checkedUser, onLoggedIn } = useAuth();
  const { supportBiometric, promptBiometric, saveCredential, deleteCredential } = useBiometric();
  const { sendEvent, sendStandardEvent } = useFacebook();
  const { showSnackbar } = useSnackBar();
  const [visibility, setVisibility] = useState(false);
  const [login] = useLoginMutation();

  const passwordForm = useForm({
    mode: 'onChange',
    defaultValues: { password: '', useBiometric: false },
    resolver: yupResolver(passwordSchema),
  });

  const onSubmit = passwordForm.handleSubmit(async ({ password, useBiometric }) => {
    const username = checkedUser?.username ?? '';
    const mayKeep = supportBiometric && useBiometric && (await promptBiometric());
    const answer = await login({
      variables: { username, password },
      onError(error) {
        if (exceptionName(error) !== 'InvalidPasswordError') {
          return showSnackbar(translate('errors.unexpected'), 'danger');
        }
        const message = 'common.password_forms.password.validation.invalid';
        passwordForm.setError('password', { message }, { shouldFocus: true });
      },
    });
    if (!answer.data) return;

    // Only now is it known to be good.
    const isKept = mayKeep
      ? saveCredential(username, password)
      : supportBiometric && !useBiometric && deleteCredential();
    await Promise.resolve(isKept).catch((problem) => console.log('Biometric login not changed:', problem));
    sendEvent({ eventName: EVENTS.LOGIN, args: [{ Realizou: 'Login' }] });
    sendStandardEvent('Subscribe', { Description: 'Login' });
    onLoggedIn(answer.data.login);
  });

  return {
    passwordForm,
    onSubmit,
    visibility,
    toggleVisibility: () => setVisibility(!visibility),
    hasBiometric: supportBiometric,
  };
}

export const [PasswordFormContext, usePasswordForm] =
  requiredContext<ReturnType<typeof useForms>>('PasswordFormProvider');

export const PasswordFormProvider = ({ children }: { children: ReactNode }) => (
  <PasswordFormContext value={useForms()}>{children}</PasswordFormContext>
);
