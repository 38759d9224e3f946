/** Lets the system's own splash go, which is held from the start. */
export type HideSystemSplash = () => void;
