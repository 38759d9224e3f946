/** Hides the system's splash screen, which stays visible until then. */
export type HideSystemSplash = () => void;
