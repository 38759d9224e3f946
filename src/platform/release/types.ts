export interface Release {
  /** Whether the server has switched to another release, and may no longer have this one's files. */
  hasNewerRelease: () => Promise<boolean>;
  reload: () => void;
}
