/*
 * Browsers offer no voice search, so callers must handle null.
 */
import type { Speech } from './types';

export const speech: Speech | null = null;
