import { Mixpanel } from 'mixpanel-react-native';
import { quietly } from '@/utils/quietly';
import { readTag } from '@/utils/readTag';
import type { Analytics, Properties, StandardParameter } from './types';

type Logger = (typeof import('react-native-fbsdk-next'))['AppEventsLogger'];

let project: Promise<Mixpanel> | undefined;

/**
 * Mixpanel's automatic events, such as the first opening of the app, include these two properties of the first event.
 */
async function open(key: string, { AccountID, Platform }: Properties) {
  const opened = new Mixpanel(key, true);
  await opened.init(false, { AccountID, Platform });
  return opened;
}

/** Facebook's SDK crashes an app without an app id, so then it isn't even loaded. */
function logAppEvent(log: (logger: Logger) => void) {
  if (readTag('FACEBOOK_APP_ID')) quietly(() => log(require('react-native-fbsdk-next').AppEventsLogger));
}

export const analytics: Analytics = {
  trackProduct(key, event, properties) {
    project ??= open(key, properties);
    project.then((opened) => opened.track(event, properties)).catch(() => {});
  },
  logAppEvent: (event, parameters) => logAppEvent((logger) => logger.logEvent(event, parameters)),
  logStandardEvent: (event, parameters, valueToSum) =>
    logAppEvent((logger) => {
      const { AppEvents, AppEventParams } = logger;
      const named = Object.fromEntries(
        Object.entries(parameters).map(([name, value]) => [AppEventParams[name as StandardParameter], value]),
      );
      if (valueToSum === undefined) logger.logEvent(AppEvents[event], named);
      else logger.logEvent(AppEvents[event], valueToSum, named);
    }),
};
