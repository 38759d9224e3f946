/** The back end's response to a change of the wallet that it has accepted. */
export const acceptedChange = (benefitId: string) =>
  ({ __typename: 'WalletAnswer', benefitId, error: null, message: null, status: 'success' }) as const;
