import type { Release } from './types';

/** A phone has all of its code. */
export const release: Release = { isReplaced: async () => false, reload: () => {} };
