export interface Review {
  isAvailable: () => Promise<boolean>;
  /** The system decides whether its prompt really shows. */
  request: () => Promise<void>;
}
