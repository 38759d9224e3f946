export type Properties = Record<string, unknown>;

/** The keys that react-native-fbsdk-next has for Facebook's standard events and their parameters. */
export type StandardEvent =
  'ViewedContent' | 'Subscribe' | 'CompletedRegistration' | 'Purchased' | 'AdClick' | 'Searched';
export type StandardParameter =
  'Content' | 'Description' | 'RegistrationMethod' | 'OrderId' | 'NumItems' | 'Currency' | 'SearchString';

export interface Analytics {
  /** Sends an event to the Mixpanel project with this key. */
  trackEvent: (key: string, event: string, properties: Properties) => void;
  /** Sends one of the app's own events to Facebook. */
  logAppEvent: (event: string, parameters: Record<string, string | number>) => void;
  logStandardEvent: (
    event: StandardEvent,
    parameters: Partial<Record<StandardParameter, string | number>>,
    valueToSum?: number,
  ) => void;
}
