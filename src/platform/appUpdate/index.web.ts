import type { AppUpdate } from './types';

/** A browser has the newest version after each reload. */
export const appUpdate: AppUpdate = { isDue: async () => false, start: async () => {} };
