import type { Analytics } from './types';

declare global {
  /** What a phone would report, for tests and for a look in the console. */
  var reportedEvents: { event: string; properties: object }[];
}
globalThis.reportedEvents = [];

const keep = (event: string, properties: object) => void globalThis.reportedEvents.push({ event, properties });

/** The browser version is for development: its events aren't sent. */
export const analytics: Analytics = {
  trackProduct: (_, event, properties) => keep(event, properties),
  logAppEvent: keep,
  logStandardEvent: (event, parameters, valueToSum) =>
    keep(event, { ...parameters, ...(valueToSum !== undefined && { valueToSum }) }),
};
