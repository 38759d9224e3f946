import type { HideSystemSplash } from './types';

// Browsers have none.
export const holdSystemSplash = () => {};
export const hideSystemSplash: HideSystemSplash = () => {};
