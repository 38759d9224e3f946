import type { StoreUpdate } from './types';

/** A browser has the newest version after each reload. */
export const storeUpdate: StoreUpdate = { isDue: async () => false, start: async () => {} };
