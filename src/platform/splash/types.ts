/** Hides the system's splash screen, which is held from the start. */
export type HideSystemSplash = () => void;
