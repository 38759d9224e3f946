import type { Analytics } from './types';

declare global {
  /** The events that a phone would report, for tests and to look at in the console. */
  var reportedEvents: { event: string; properties: object }[];
}
globalThis.reportedEvents = [];

const record = (event: string, properties: object) => void globalThis.reportedEvents.push({ event, properties });

/** The browser version is for development: its events aren't sent. */
export const analytics: Analytics = {
  trackEvent: (_, event, properties) => record(event, properties),
  logAppEvent: record,
  logStandardEvent: (event, parameters, valueToSum) =>
    record(event, { ...parameters, ...(valueToSum !== undefined && { valueToSum }) }),
};
