export interface Credential {
  username: string;
  password: string;
}

/** Saves one login on this device, protected by its owner's fingerprint or face. */
export interface Biometrics {
  /** How the device recognises its owner; null without a sensor, or if no fingerprint or face is enrolled. */
  readKind: () => Promise<'fingerprint' | 'face' | null>;
  /** Prompts for fingerprint or face before a login is saved. Resolves with true at once if `save` prompts itself. */
  prompt: (message: string, cancelLabel: string) => Promise<boolean>;
  /** Whether a login is saved. Doesn't prompt for fingerprint or face. */
  has: () => boolean;
  /**
   * Prompts for fingerprint or face and rejects if that fails. Null if no login is saved, or if another fingerprint has
   * been enrolled since.
   */
  read: (message: string) => Promise<Credential | null>;
  /** Replaces the saved login. False if it prompted for fingerprint or face and the owner wasn't recognised. */
  save: (credential: Credential, message: string) => Promise<boolean>;
  remove: () => Promise<void>;
}
