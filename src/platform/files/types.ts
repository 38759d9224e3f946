export interface PickedFile {
  name: string;
  /** In bytes; undefined if the system doesn't know it before reading. */
  size?: number;
  /** The whole content in Base64. */
  read: () => Promise<string>;
}

/** Lets the shopper pick one file of these MIME types; null if they cancel. */
export type PickFile = (types: string[]) => Promise<PickedFile | null>;
