export interface Shared {
  message: string;
  url: string;
}

/** Opens the system's share sheet. Gives the name of where it went, null when that isn't known or went nowhere. */
export type Share = (content: Shared) => Promise<string | null>;

/** Where it goes when there's no share sheet. */
export const CLIPBOARD = 'clipboard';
