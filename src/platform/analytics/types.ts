export type Properties = Record<string, unknown>;

/** Names of the services' own; each phone's library writes them its own way. */
export type StandardEvent =
  'ViewedContent' | 'Subscribe' | 'CompletedRegistration' | 'Purchased' | 'AdClick' | 'Searched';
export type StandardParameter =
  'Content' | 'Description' | 'RegistrationMethod' | 'OrderId' | 'NumItems' | 'Currency' | 'SearchString';

export interface Analytics {
  /** An event for the retailer's project of that key. */
  trackProduct: (key: string, event: string, properties: Properties) => void;
  /** An event of the app for the retailer's advertisements. */
  logAppEvent: (event: string, parameters: Record<string, string | number>) => void;
  logStandardEvent: (
    event: StandardEvent,
    parameters: Partial<Record<StandardParameter, string | number>>,
    valueToSum?: number,
  ) => void;
}
