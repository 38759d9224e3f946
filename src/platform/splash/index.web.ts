import type { HideSystemSplash } from './types';

// Browsers have no splash screen of their own.
export const holdSystemSplash = () => {};
export const hideSystemSplash: HideSystemSplash = () => {};
