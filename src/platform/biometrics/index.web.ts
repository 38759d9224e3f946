import type { Biometrics } from './types';

export type { Credential } from './types';

/** A browser has its own store for passwords; none is kept here. */
export const biometrics: Biometrics = {
  readKind: async () => null,
  prompt: async () => false,
  has: () => false,
  read: async () => null,
  save: async () => false,
  forget: async () => {},
};
