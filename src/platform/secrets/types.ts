/** The shopper's tokens, apart from all other saved data. */
export interface SecretStore {
  get: (key: string) => string | null;
  /** Null deletes the secret. */
  set: (key: string, secret: string | null) => void;
  /** Secrets may still exist after the app has been deleted and installed again. */
  surviveUninstall: boolean;
}
