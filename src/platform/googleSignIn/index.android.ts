/*
 * Signs in through Google's library, which is configured on first use with a client id from the
 * build's tags. Signing in and out both check that first, so a build without the id never calls
 * the library.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { readTag } from '@/utils/readTag';
import type { GoogleSignIn } from './types';

/**
 * Undefined until the first check. False is remembered too, so the tag is read only once.
 */
let isConfigured: boolean | undefined;

/** Configures the library on the first call. Returns false in a build without a client id, which has no sign-in. */
function ensureConfigured() {
  if (isConfigured !== undefined) return isConfigured;
  const webClientId = readTag('OAUTH_WEB_CLIENT_ID') ?? '';
  isConfigured = webClientId !== '';
  if (isConfigured) GoogleSignin.configure({ scopes: ['email'], webClientId });
  return isConfigured;
}

export const googleSignIn: GoogleSignIn = {
  isAvailable: ensureConfigured,
  async signIn() {
    if (!ensureConfigured()) throw new Error('This build has no Google sign-in');
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { data } = await GoogleSignin.signIn();
    if (!data) return null;
    if (!data.idToken) throw new Error('Google returned no identity token');
    return { idToken: data.idToken, email: data.user.email };
  },
  async signOut() {
    // The order matters: the library is only asked about an earlier sign-in once it's configured.
    const wasSignedIn = ensureConfigured() && GoogleSignin.hasPreviousSignIn();
    if (wasSignedIn) await GoogleSignin.signOut();
    return wasSignedIn;
  },
};
