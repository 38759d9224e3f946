export interface Wallet {
  /** Apple's takes the content of a pass file in Base64, Google's a URL. */
  kind: 'apple' | 'google';
  /**
   * Offers the pass to the wallet; 'alreadyAdded' means that it was there already. Never rejects: the errors of both
   * wallets quote the pass, which identifies the shopper.
   */
  add: (pass: string) => Promise<'offered' | 'alreadyAdded' | 'failed'>;
}
