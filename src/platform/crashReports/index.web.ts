import type { CrashReports } from './types';

/** The browser version is for development: its reports stay in the console. */
export const crashReports: CrashReports = {
  start: () => {},
  capture: (error) => console.error(error),
};
