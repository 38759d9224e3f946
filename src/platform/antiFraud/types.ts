/** The service's own module. It can't be installed from the registry: a retailer's build brings it or not. */
export interface ClearSaleModule {
  start: (fingerprint: string) => Promise<void>;
  stop: (fingerprint: string) => Promise<void>;
  generateSessionId: (fingerprint: string) => Promise<string>;
  collectDeviceInformation: (fingerprint: string, sessionId: string) => Promise<void>;
}

/** Absent in a build without the module. */
export type AntiFraud = ClearSaleModule | undefined;
