export interface GoogleAccount {
  /** Proves to the back end whose account it is. */
  idToken: string;
  email: string;
}

export interface GoogleSignIn {
  /** Whether this build has it. */
  isAvailable: () => boolean;
  /** Null if the shopper cancels. Rejects without the device's Play services, or without a token. */
  signIn: () => Promise<GoogleAccount | null>;
  /** Resolves with whether anybody was signed in. */
  signOut: () => Promise<boolean>;
}
