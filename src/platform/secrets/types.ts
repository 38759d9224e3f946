/** The shopper's tokens, apart from all other saved data. */
export interface SecretStore {
  get: (key: string) => string | null;
  /** Null forgets the secret. */
  set: (key: string, secret: string | null) => void;
  /** Secrets may still be there when the app is installed again. */
  outliveApp: boolean;
}
