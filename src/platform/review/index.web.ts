/*
 * Browsers get no review prompt: `isAvailable` gives false, and `request` does nothing.
 */
import type { Review } from './types';

export const review: Review = { isAvailable: async () => false, request: async () => {} };
