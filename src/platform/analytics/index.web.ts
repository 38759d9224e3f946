import type { Analytics } from './types';

declare global {
  /** Read by tests, and by whoever wants to see in the console what a phone would report. */
  var reportedEvents: { event: string; properties: object }[];
}
globalThis.reportedEvents = [];

const keep = (event: string, properties: object) => void globalThis.reportedEvents.push({ event, properties });

/** The browser version serves development: what it would report stays on the page. */
export const analytics: Analytics = {
  trackProduct: (_, event, properties) => keep(event, properties),
  logAppEvent: keep,
  logStandardEvent: (event, parameters, valueToSum) =>
    keep(event, { ...parameters, ...(valueToSum !== undefined && { valueToSum }) }),
};
