/*
 * Opens the pass link; success means only 'offered', as nothing here learns whether the pass was
 * saved.
 */
import { openUrl } from '@/utils/openUrl';
import type { Wallet } from './types';

export const googleWallet: Wallet = {
  kind: 'google',
  add: async (link) => ((await openUrl(link)) ? 'offered' : 'failed'),
};
