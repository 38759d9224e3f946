import type { GoogleSignIn } from './types';

/** Android alone has it: on an iPhone its library can't be linked beside Firebase's, and importing it throws. */
export const googleSignIn: GoogleSignIn = {
  isOffered: () => false,
  signIn: () => Promise.reject(new Error('This build has no Google sign-in')),
  signOut: async () => false,
};
