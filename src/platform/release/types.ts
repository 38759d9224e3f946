export interface Release {
  /** Whether another release has taken the place of the one that runs, and of its files. */
  isReplaced: () => Promise<boolean>;
  reload: () => void;
}
