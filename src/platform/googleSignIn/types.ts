export interface GoogleAccount {
  /** Proves to the back end whose account it is. */
  idToken: string;
  email: string;
}

export interface GoogleSignIn {
  /** Whether this build shows it. */
  isOffered: () => boolean;
  /** Null when the shopper changes their mind. Fails without the device's Play services, or without a token. */
  signIn: () => Promise<GoogleAccount | null>;
  /** Tells whether anybody was signed in. */
  signOut: () => Promise<boolean>;
}
