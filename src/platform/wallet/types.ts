export interface Wallet {
  /** Apple's takes the content of a pass file in Base64, Google's a link. */
  kind: 'apple' | 'google';
  /** Never rejects: the errors of both wallets quote the pass, which identifies the shopper. */
  add: (pass: string) => Promise<'offered' | 'held' | 'failed'>;
}
