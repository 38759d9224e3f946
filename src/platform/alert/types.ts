/** The system's own notice, which the shopper has to close. */
export type ShowAlert = (message: string) => void;
