/** Opens the app's page in the system's settings. Null if there's none, as in browsers. */
export type OpenSettings = (() => Promise<void>) | null;
