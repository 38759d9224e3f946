/** Opens the app's page in the system's settings. Null where there's none to open. */
export type OpenSettings = (() => Promise<void>) | null;
