import type { AppUpdate } from './types';

/** A browser has the newest version after each reload. */
export const appUpdate: AppUpdate = { isAvailable: async () => false, start: async () => {} };
