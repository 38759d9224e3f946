/*
 * Shows a button that gets an account from Google and exchanges its token for a session. The
 * session goes to `onLoggedIn`, like that of a password login, while an address unknown to the
 * back end goes through the username check. The button is disabled and shows a spinner until the
 * attempt ends.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useLoginWithGoogleMutation } from '@/api';
import { serverMessage } from '@/client/operations';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useSnackBar } from '@/hooks/useSnackBar';
import { googleSignIn } from '@/platform/googleSignIn';
import google from '@/resources/images/icon/google_auth.png';
import { useApp } from '@/state/app/AppContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { useAuth } from './AuthContext';

/** Logs in with a Google account. If no shopper has it, its e-mail address is used as if it had been typed. */
export function GoogleSocialLogin() {
  const { configuration } = useApp();
  const { onCheckConsumer, onLoggedIn } = useAuth();
  const { showUnexpectedError } = useSnackBar();
  const { colors } = useTheme();
  const [isSigningIn, setIsSigningIn] = useState(false);
  const [login] = useLoginWithGoogleMutation();
  // Stays below the hooks, which React needs to run in the same order even when the configuration
  // arrives later.
  if (!googleSignIn.isAvailable() || !configuration?.enable_login_with_google) return null;

  const signIn = async () => {
    const account = await googleSignIn.signIn();
    // Without an account the attempt ends quietly: no request and no message.
    if (!account) return;
    await login({
      variables: { token: account.idToken },
      onCompleted: (data) => onLoggedIn(data.loginWithGoogle),
      async onError(error) {
        // This one error is no failure but a new shopper, so it returns before the message and the
        // sign-out below.
        if (serverMessage(error) === 'Consumer not found') return onCheckConsumer(account.email);
        showUnexpectedError();
        await googleSignIn.signOut();
      },
    });
  };
  const onPress = () => {
    setIsSigningIn(true);
    // Catches what Google's sign-in throws; a failed mutation is handled by its `onError` instead.
    // `finally` enables the button again either way.
    void signIn()
      .catch((error) => console.log('Google sign-in:', error))
      .finally(() => setIsSigningIn(false));
  };

  return (
    <Touchable
      accessibilityLabel={translate('screen.auth.username_form.social_login.google.button_label')}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="t4"
      minHeight={44}
      mt="t6"
      px="t4"
      py="t2"
      borderWidth={1}
      borderColor="gray.300"
      borderRadius={8}
      opacity={isSigningIn ? 0.6 : 1}
      disabled={isSigningIn}
      onPress={onPress}
    >
      <Image source={google} size={16} alt="Google Logo" />
      <Text>screen.auth.username_form.social_login.google.button_label</Text>
      {isSigningIn && <ActivityIndicator size="small" color={colors.gray[800]} />}
    </Touchable>
  );
}
