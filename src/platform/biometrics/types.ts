export interface Credential {
  username: string;
  password: string;
}

/** Keeps one login on this device, for the finger or the face of its owner. */
export interface Biometrics {
  /** How the device knows its owner; null if it has no such sensor, or no finger or face saved. */
  readKind: () => Promise<'fingerprint' | 'face' | null>;
  /** Asks for finger or face before a login is saved. Where `save` asks by itself, it only gives true. */
  prompt: (message: string, cancel: string) => Promise<boolean>;
  /** Whether a login is kept. Doesn't ask for finger or face. */
  has: () => boolean;
  /** Asks for finger or face and rejects if that fails. Null if nothing is kept, or if another finger was added since. */
  read: (message: string) => Promise<Credential | null>;
  /** Takes the place of what was kept. False if it asked for finger or face and its owner showed neither. */
  save: (credential: Credential, message: string) => Promise<boolean>;
  forget: () => Promise<void>;
}
