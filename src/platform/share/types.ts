export interface SharedContent {
  message: string;
  url: string;
}

/** Opens the system's share sheet. Resolves with the target's name; null if that's unknown or the shopper cancels. */
export type Share = (content: SharedContent) => Promise<string | null>;

/** The target if there's no share sheet: the text is copied. */
export const CLIPBOARD = 'clipboard';
