import { analytics } from '@/platform/analytics';
import type { EVENTS } from './events';

interface AppEvent {
  eventName: EVENTS;
  /** Only the first object is sent. */
  args: Record<string, string | number>[];
}

const sendEvent = ({ eventName, args }: AppEvent) => analytics.logAppEvent(eventName, args[0] ?? {});

/** Sends the app's own events and Facebook's standard ones, by which the retailer's advertisements are measured. */
export const useFacebook = () => ({ sendEvent, sendStandardEvent: analytics.logStandardEvent });
