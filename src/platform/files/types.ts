export interface PickedFile {
  name: string;
  /** In bytes, as far as the system knows it before reading. */
  size?: number;
  /** The whole content in Base64. */
  read: () => Promise<string>;
}

/** Lets the person choose one file of these MIME types; null when they leave without one. */
export type PickFile = (types: string[]) => Promise<PickedFile | null>;
