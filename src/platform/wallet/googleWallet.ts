import { openAddress } from '@/utils/openAddress';
import type { Wallet } from './types';

export const googleWallet: Wallet = {
  kind: 'google',
  add: async (link) => ((await openAddress(link)) ? 'offered' : 'failed'),
};
