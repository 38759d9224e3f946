import { Mixpanel } from 'mixpanel-react-native';
import { ignoreErrors } from '@/utils/ignoreErrors';
import { readTag } from '@/utils/readTag';
import type { Analytics, Properties, StandardParameter } from './types';

type Logger = (typeof import('react-native-fbsdk-next'))['AppEventsLogger'];

let project: Promise<Mixpanel> | undefined;

/**
 * These two become super properties, so that Mixpanel's automatic events, such as the app's first opening, have them.
 */
async function openProject(key: string, { AccountID, Platform }: Properties) {
  const mixpanel = new Mixpanel(key, true);
  await mixpanel.init(false, { AccountID, Platform });
  return mixpanel;
}

/** Facebook's SDK crashes an app without an app id, so then it isn't even loaded. */
function logAppEvent(log: (logger: Logger) => void) {
  if (readTag('FACEBOOK_APP_ID')) ignoreErrors(() => log(require('react-native-fbsdk-next').AppEventsLogger));
}

export const analytics: Analytics = {
  trackEvent(key, event, properties) {
    project ??= openProject(key, properties);
    project.then((mixpanel) => mixpanel.track(event, properties)).catch(() => {});
  },
  logAppEvent: (event, parameters) => logAppEvent((logger) => logger.logEvent(event, parameters)),
  logStandardEvent: (event, parameters, valueToSum) =>
    logAppEvent((logger) => {
      const { AppEvents, AppEventParams } = logger;
      const namedParameters = Object.fromEntries(
        Object.entries(parameters).map(([name, value]) => [AppEventParams[name as StandardParameter], value]),
      );
      if (valueToSum === undefined) logger.logEvent(AppEvents[event], namedParameters);
      else logger.logEvent(AppEvents[event], valueToSum, namedParameters);
    }),
};
