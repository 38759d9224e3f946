/** Resolves with whether the text is on the clipboard now. */
export type WriteClipboard = (text: string) => Promise<boolean>;
