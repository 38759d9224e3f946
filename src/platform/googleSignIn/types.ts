export interface GoogleAccount {
  /** Proves to the back end whose account it is. */
  idToken: string;
  email: string;
}

export interface GoogleSignIn {
  /** Null when the shopper changes their mind. Fails without the device's Play services, or without a token. */
  signIn: () => Promise<GoogleAccount | null>;
  signOut: () => Promise<void>;
}
