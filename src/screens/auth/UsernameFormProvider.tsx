/*
 * Holds the state of the username step and shares it through a context. Two ways lead out of it: a
 * typed username goes to onCheckConsumer, and a login saved on the device goes straight to the
 * login mutation and then to onLoggedIn. When the step opens, it first signs out of Google, and
 * only then decides whether the field is emptied, refilled from the checked user or left alone.
 */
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

/**
 * The flag that picks an entry here is also passed to usernameSchema, which keeps the placeholder
 * and mask in step with the validation.
 */
const fieldProps = {
  enableLegalPerson: { placeholder: 'screen.auth.username_form.username_placeholder_with_cnpj', mask: 'USERNAME' },
  naturalPersonOnly: { placeholder: 'screen.auth.username_form.username_placeholder', mask: 'CPF_EMAIL' },
} as const;

function useUsernameCheck() {
  const { checkedUser, onCheckConsumer, isCheckingConsumer } = useAuth();
  // Until the configuration is there, the optional chain gives undefined and CNPJ is allowed; a
  // truthy flag is needed to turn it off.
  const allowCnpj = !useApp().configuration?.disable_register_with_cnpj;
  const biometricLogin = useBiometricLogin();

  const usernameForm = useForm({
    mode: 'onChange',
    defaultValues: { username: '' },
    resolver: yupResolver(usernameSchema(allowCnpj)),
  });
  const { setValue, reset, handleSubmit } = usernameForm;

  // Runs on opening and again when checkedUser changes; reset and setValue keep their identity in
  // react-hook-form, so they don't trigger it.
  useEffect(() => {
    // The cleanup clears this flag, so a sign-out that ends late can't write into a form that has
    // closed or has a newer checkedUser.
    let isCurrent = true;
    const refill = (wasSignedIn: boolean) => {
      if (!isCurrent) return;
      // The username came from the Google account that was just signed out: the next shopper mustn't find it here.
      if (wasSignedIn) return reset();
      if (!checkedUser) return;
      // The submit button needs both isDirty and isValid, and setValue updates neither unless told
      // to.
      const changed = { shouldDirty: true, shouldTouch: true, shouldValidate: true };
      setValue('username', masks.username(checkedUser.username), changed);
    };
    // A failed sign-out counts as "wasn't signed in", so the field is still refilled.
    void googleSignIn.signOut().then(refill, () => refill(false));
    return () => {
      isCurrent = false;
    };
  }, [checkedUser, reset, setValue]);

  return {
    ...biometricLogin,
    usernameForm,
    usernameEnableForm: fieldProps[allowCnpj ? 'enableLegalPerson' : 'naturalPersonOnly'],
    onSubmit: handleSubmit(({ username }) => onCheckConsumer(cleanUsername(username))),
    isValidating: isCheckingConsumer || biometricLogin.isLoggingIn,
  };
}

/** Logs in with the login that's saved on the device: when the form opens, and when its button is pressed. */
function useBiometricLogin() {
  const { onLoggedIn } = useAuth();
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const { supportBiometric, isFingerPrint, hasCredential, getCredential, deleteCredential } = useBiometric();
  // Passed as a function, hasCredential is the initial reader and runs on the first render only;
  // after that, logInWith keeps the state up to date.
  const [isSaved, setIsSaved] = useState(hasCredential);
  const [login, { loading: isLoggingIn }] = useLoginMutation();

  // Gets null when no credential could be read. The button's state is then still refreshed, but no
  // login is sent.
  const logInWith = (credential: Credential | null) => {
    // The saved login is gone if another fingerprint has been enrolled since.
    setIsSaved(hasCredential());
    if (!credential) return;
    void login({
      variables: { ...credential },
      onCompleted: (data) => onLoggedIn(data.login),
      onError(error) {
        // After any other error, the saved login may still be valid.
        if (!refusals.has(exceptionName(error))) return showUnexpectedError();
        showSnackbar(translate('screen.auth.username_form.invalid_biometric'), 'warning');
        // Hides the button at once instead of waiting for the deletion below.
        setIsSaved(false);
        void deleteCredential();
      },
    });
  };
  const onLoginWithBiometric = () => {
    if (supportBiometric && hasCredential()) void getCredential().then(logInWith);
  };

  // As an effect event it sees the latest values without being a dependency. If supportBiometric
  // starts as false, the first run does nothing, and its change to true starts the login.
  const logInOnOpen = useEffectEvent(onLoginWithBiometric);
  useEffect(() => logInOnOpen(), [supportBiometric]);

  return { hasBiometric: supportBiometric && isSaved, isFingerPrint, onLoginWithBiometric, isLoggingIn };
}

/** The errors that mean that the saved login is no longer valid. */
const refusals = new Set<string | undefined>(['InvalidPasswordError', 'ConsumerNotFoundError']);

/**
 * The context's type is derived from useUsernameCheck, so a field added to its result reaches the
 * consumers without a second declaration.
 */
export const [UsernameFormContext, useUsernameForm] =
  requiredContext<ReturnType<typeof useUsernameCheck>>('UsernameFormProvider');

export const UsernameFormProvider = ({ children }: { children: ReactNode }) => (
  <UsernameFormContext value={useUsernameCheck()}>{children}</UsernameFormContext>
);
