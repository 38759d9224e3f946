import type { CrashReports } from './types';

/** The browser version serves development: its reports stay in the console. */
export const crashReports: CrashReports = {
  start: () => {},
  capture: (problem) => console.error(problem),
};
