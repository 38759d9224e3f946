/** What the back end says to a change of the wallet that it has taken on. */
export const takenOn = (benefitId: string) =>
  ({ __typename: 'WalletAnswer', benefitId, error: null, message: null, status: 'success' }) as const;
