import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { useLoginMutation } from '@/api';
import { exceptionName } from '@/client/operations';
import { useBiometric } from '@/hooks/useBiometric';
import { useSnackBar } from '@/hooks/useSnackBar';
import type { Credential } from '@/platform/biometrics';
import { googleSignIn } from '@/platform/googleSignIn';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import { masks } from '@/utils/masks';
import { requiredContext } from '@/utils/requiredContext';
import { useAuth } from './AuthContext';
import { cleanUsername, usernameSchema } from './username';

const looks = {
  enableLegalPerson: { placeholder: 'screen.auth.username_form.username_placeholder_with_cnpj', mask: 'USERNAME' },
  naturalPersonOnly: { placeholder: 'screen.auth.username_form.username_placeholder', mask: 'CPF_EMAIL' },
} as const;

function useForms() {
  const { checkedUser, onCheckConsumer, isCheckingConsumer } = useAuth();
  const allowCnpj = !useApp().configuration?.disable_register_with_cnpj;
  const biometricLogin = useBiometricLogin();

  const usernameForm = useForm({
    mode: 'onChange',
    defaultValues: { username: '' },
    resolver: yupResolver(usernameSchema(allowCnpj)),
  });
  const { setValue, reset, handleSubmit } = usernameForm;

  useEffect(() => {
    let isCurrent = true;
    const refill = (wasSignedIn: boolean) => {
      if (!isCurrent) return;
      // The address came from the Google account that was just signed out, so it doesn't stay in the field.
      if (wasSignedIn) return reset();
      if (!checkedUser) return;
      const changed = { shouldDirty: true, shouldTouch: true, shouldValidate: true };
      setValue('username', masks.username(checkedUser.username), changed);
    };
    void googleSignIn.signOut().then(refill, () => refill(false));
    return () => {
      isCurrent = false;
    };
  }, [checkedUser, reset, setValue]);

  return {
    ...biometricLogin,
    usernameForm,
    usernameEnableForm: looks[allowCnpj ? 'enableLegalPerson' : 'naturalPersonOnly'],
    onSubmit: handleSubmit(({ username }) => onCheckConsumer(cleanUsername(username))),
    isValidating: isCheckingConsumer || biometricLogin.isLoggingIn,
  };
}

/** The login that the device keeps: asked for as soon as the form shows, and again by its row. */
function useBiometricLogin() {
  const { onLoggedIn } = useAuth();
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const { supportBiometric, isFingerPrint, hasCredential, getCredential, deleteCredential } = useBiometric();
  const [isStored, setIsStored] = useState(hasCredential);
  const [login, { loading: isLoggingIn }] = useLoginMutation();

  const logInWith = (credential: Credential | null) => {
    // The kept login is gone if another finger was added to the device since.
    setIsStored(hasCredential());
    if (!credential) return;
    void login({
      variables: { ...credential },
      onCompleted: (data) => onLoggedIn(data.login),
      onError(error) {
        // Whatever else went wrong, the credential may still be good.
        if (!refusals.has(exceptionName(error))) return tellUnexpected();
        showSnackbar(translate('screen.auth.username_form.invalid_biometric'), 'warning');
        setIsStored(false);
        void deleteCredential();
      },
    });
  };
  const onLoginWithBiometric = () => {
    if (supportBiometric && hasCredential()) void getCredential().then(logInWith);
  };

  const ask = useEffectEvent(onLoginWithBiometric);
  useEffect(() => ask(), [supportBiometric]);

  return { hasBiometric: supportBiometric && isStored, isFingerPrint, onLoginWithBiometric, isLoggingIn };
}

/** The errors that say that the kept login is wrong by now. */
const refusals = new Set<string | undefined>(['InvalidPasswordError', 'ConsumerNotFoundError']);

export const [UsernameFormContext, useUsernameForm] =
  requiredContext<ReturnType<typeof useForms>>('UsernameFormProvider');

export const UsernameFormProvider = ({ children }: { children: ReactNode }) => (
  <UsernameFormContext value={useForms()}>{children}</UsernameFormContext>
);
