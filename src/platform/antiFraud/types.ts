/** The anti-fraud service's native module. It isn't on npm, so only some retailers' builds include it. */
export interface ClearSaleModule {
  start: (fingerprint: string) => Promise<void>;
  stop: (fingerprint: string) => Promise<void>;
  generateSessionId: (fingerprint: string) => Promise<string>;
  collectDeviceInformation: (fingerprint: string, sessionId: string) => Promise<void>;
  /** The meaning of the three values is up to the module. */
  sendEvent: (first: EventValue, second: EventValue, third: EventValue) => Promise<unknown>;
  /** Lets the module read the list of installed apps. */
  allowAppList: () => Promise<void>;
  allowGeoLocation: () => Promise<void>;
}

type EventValue = UserEventType | string;

/** The module's codes for a shopper's actions. */
export enum UserEventType {
  ACCOUNT_LOGIN = 10,
  ACCOUNT_LOGIN_FAILURE = 11,
  ACCOUNT_LOGOUT = 20,
  ACCOUNT_OPENING = 30,
  ACCOUNT_UPDATE = 40,
  ACCOUNT_ONBOARDING = 50,
  FACIAL_RECOGNITION = 60,
  FINANCIAL_TRANSACTION = 70,
  TRANSFER_BETWEEN_ACCOUNTS = 80,
  CREDIT_APPLICATION = 90,
  FINANCIAL_SERVICE_REQUEST = 100,
  NON_FINANCIAL_SERVICE_REQUEST = 110,
  PASSWORD_CHANGE = 120,
  OTHER = 130,
  AUTHENTICATION = 140,
}

/** Undefined in a build without the module. */
export type AntiFraud = ClearSaleModule | undefined;
