export interface Credential {
  username: string;
  password: string;
}

/** Keeps one login on this device, for the finger or the face of its owner. */
export interface Biometrics {
  /** By what the device knows its owner; null where it doesn't, or where nobody has shown it yet. */
  readKind: () => Promise<'fingerprint' | 'face' | null>;
  /** Asks for it before something is saved. Passes where `save` asks by itself. */
  prompt: (message: string, cancel: string) => Promise<boolean>;
  /** Asks nothing. */
  has: () => boolean;
  /** Asks, and rejects when the owner doesn't show up. Null when nothing is kept, or when another finger was added since. */
  read: (message: string) => Promise<Credential | null>;
  /** Takes the place of what was kept. */
  save: (credential: Credential, message: string) => Promise<void>;
  forget: () => Promise<void>;
}
