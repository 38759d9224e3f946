import { Mixpanel } from 'mixpanel-react-native';
import { readTag } from '@/utils/readTag';
import type { Analytics, StandardParameter } from './types';

let project: Promise<Mixpanel> | undefined;

async function open(key: string) {
  const opened = new Mixpanel(key, true);
  await opened.init();
  return opened;
}

/** Without the app's number its library stops the app, so it isn't even loaded. */
const appEvents = () =>
  readTag('FACEBOOK_APP_ID')
    ? (require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next')).AppEventsLogger
    : null;

export const analytics: Analytics = {
  trackProduct(key, event, properties) {
    project ??= open(key);
    project.then((opened) => opened.track(event, properties)).catch(() => {});
  },
  logAppEvent: (event, parameters) => appEvents()?.logEvent(event, parameters),
  logStandardEvent(event, parameters, valueToSum) {
    const logger = appEvents();
    if (!logger) return;
    const { AppEvents, AppEventParams } = logger;
    const named = Object.entries(parameters).map(([name, value]) => [AppEventParams[name as StandardParameter], value]);
    if (valueToSum === undefined) logger.logEvent(AppEvents[event], Object.fromEntries(named));
    else logger.logEvent(AppEvents[event], valueToSum, Object.fromEntries(named));
  },
};
