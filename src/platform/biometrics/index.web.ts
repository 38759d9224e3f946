import type { Biometrics } from './types';

export type { Credential } from './types';

/** Browsers have their own password managers, so nothing is saved here. */
export const biometrics: Biometrics = {
  readKind: async () => null,
  prompt: async () => false,
  has: () => false,
  read: async () => null,
  save: async () => false,
  remove: async () => {},
};
