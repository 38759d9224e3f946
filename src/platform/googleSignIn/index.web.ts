import type { GoogleSignIn } from './types';

/** The browser version serves development and has no sign-in of its own. */
export const googleSignIn: GoogleSignIn = {
  isOffered: () => false,
  signIn: () => Promise.reject(new Error('This build has no Google sign-in')),
  signOut: async () => false,
};
