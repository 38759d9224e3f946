import { Mixpanel } from 'mixpanel-react-native';
import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import { readTag } from '@/utils/readTag';
import type { Analytics, StandardParameter } from './types';

let project: Promise<Mixpanel> | undefined;

async function open(key: string) {
  const opened = new Mixpanel(key, true);
  await opened.init();
  return opened;
}

let hasAppEvents: boolean | undefined;

/** The service stops an app that has no number with it. */
function withAppEvents(log: () => void) {
  if (hasAppEvents === undefined) {
    hasAppEvents = Boolean(readTag('FACEBOOK_APP_ID'));
    if (hasAppEvents) Settings.initializeSDK();
  }
  if (hasAppEvents) log();
}

export const analytics: Analytics = {
  trackProduct(key, event, properties) {
    project ??= open(key);
    project.then((opened) => opened.track(event, properties)).catch(() => {});
  },
  logAppEvent: (event, parameters) => withAppEvents(() => AppEventsLogger.logEvent(event, parameters)),
  logStandardEvent: (event, parameters) =>
    withAppEvents(() => {
      const { AppEvents, AppEventParams } = AppEventsLogger;
      const named = Object.entries(parameters).map(([name, value]) => [
        AppEventParams[name as StandardParameter],
        value,
      ]);
      AppEventsLogger.logEvent(AppEvents[event], Object.fromEntries(named));
    }),
};
