import * as Sentry from '@sentry/react-native';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  start({ tags, ...settings }) {
    Sentry.init({
      ...settings,
      enabled: settings.dsn !== '',
      attachScreenshot: true,
      attachViewHierarchy: true,
      attachThreads: true,
    });
    Sentry.setTags(tags);
  },
  capture: (problem) => {
    if (typeof problem === 'string') Sentry.captureMessage(problem);
    else Sentry.captureException(problem);
  },
};
