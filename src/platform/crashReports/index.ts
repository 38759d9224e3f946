import * as Sentry from '@sentry/react-native';
import { ignoreErrors } from '@/utils/ignoreErrors';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  start: ({ tags, ...settings }) =>
    ignoreErrors(() => {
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
    ignoreErrors(() => {
      if (typeof error === 'string') Sentry.captureMessage(error);
      else Sentry.captureException(error);
    }),
};
