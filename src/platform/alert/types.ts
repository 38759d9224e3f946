/** A native alert, which the shopper has to dismiss. */
export type ShowAlert = (message: string) => void;
