import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { readTag } from '@/utils/readTag';
import type { GoogleSignIn } from './types';

let isReady: boolean | undefined;

/** A build without a client id has no sign-in. */
function isSetUp() {
  if (isReady !== undefined) return isReady;
  const webClientId = readTag('OAUTH_WEB_CLIENT_ID') ?? '';
  isReady = webClientId !== '';
  if (isReady) GoogleSignin.configure({ scopes: ['email'], webClientId });
  return isReady;
}

export const googleSignIn: GoogleSignIn = {
  isOffered: isSetUp,
  async signIn() {
    if (!isSetUp()) throw new Error('This build has no Google sign-in');
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { data } = await GoogleSignin.signIn();
    if (!data) return null;
    if (!data.idToken) throw new Error('Google returned no identity token');
    return { idToken: data.idToken, email: data.user.email };
  },
  async signOut() {
    const wasSignedIn = isSetUp() && GoogleSignin.hasPreviousSignIn();
    if (wasSignedIn) await GoogleSignin.signOut();
    return wasSignedIn;
  },
};
