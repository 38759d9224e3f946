/** Returns what stands in for the lost response to a change of the wallet. */
export const acceptedChange = (benefitId: string) =>
  ({ __typename: 'WalletAnswer', benefitId, error: null, message: null, status: 'success' }) as const;
