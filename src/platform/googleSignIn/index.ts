import type { GoogleSignIn } from './types';

/** Only Android has it: on iOS its library can't be linked together with Firebase's, and importing it throws. */
export const googleSignIn: GoogleSignIn = {
  isAvailable: () => false,
  signIn: () => Promise.reject(new Error('This build has no Google sign-in')),
  signOut: async () => false,
};
