export interface Review {
  isAvailable: () => Promise<boolean>;
  /** The system decides whether its question really shows. */
  request: () => Promise<void>;
}
