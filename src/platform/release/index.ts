import type { Release } from './types';

/** An installed app contains all of its code. */
export const release: Release = { hasNewerRelease: async () => false, reload: () => {} };
