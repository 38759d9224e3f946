/*
 * Exports null instead of a function, so callers must check first.
 */
import type { OpenSettings } from './types';

export const openSettings: OpenSettings = null;
