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
        // Pictures are taken for `beforeSend` alone to judge: those of the phone's own reporter would never pass it.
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
