import type { FontFamily } from './types';

/** The files are built into the app (app.config.ts), so its first frame has them. */
export const fontFamily: FontFamily = (name) => name;
