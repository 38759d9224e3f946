import * as Sentry from '@sentry/react-native';
import { quietly } from '@/utils/quietly';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  start: ({ tags, ...settings }) =>
    quietly(() => {
      Sentry.init({
        ...settings,
        enabled: settings.dsn !== '',
        attachThreads: true,
        // Pictures that these take pass `beforeSend`, which may drop them. Those of Sentry's native part wouldn't.
        integrations: [Sentry.screenshotIntegration(), Sentry.viewHierarchyIntegration()],
      });
      Sentry.setTags(tags);
    }),
  capture: (problem) =>
    quietly(() => {
      if (typeof problem === 'string') Sentry.captureMessage(problem);
      else Sentry.captureException(problem);
    }),
};
