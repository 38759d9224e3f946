import type { FontFamily } from './types';

/** The font files are built into the app (app.config.ts), so they're available in its first frame. */
export const fontFamily: FontFamily = (name) => name;
