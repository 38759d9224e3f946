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
        // The screenshots of these integrations go through `beforeSend`, which may drop them. Those of Sentry's native
        // SDK wouldn't.
        integrations: [Sentry.screenshotIntegration(), Sentry.viewHierarchyIntegration()],
      });
      Sentry.setTags(tags);
    }),
  capture: (error) =>
    quietly(() => {
      if (typeof error === 'string') Sentry.captureMessage(error);
      else Sentry.captureException(error);
    }),
};
