/*
 * Picks the wallet by platform: iOS adds a pass from its content, any other system opens a link.
 */
import { Platform } from 'react-native';
import WalletManager, { type WalletError } from 'react-native-wallet-manager';
import { googleWallet } from './googleWallet';
import type { Wallet } from './types';

const appleWallet: Wallet = {
  kind: 'apple',
  async add(content) {
    try {
      // The library takes a URL, so the content is wrapped in a data URL.
      await WalletManager.addPassFromUrl(`data:application/vnd.apple.pkpass;base64,${content}`);
      return 'offered';
    } catch (error) {
      const { code } = error as WalletError;
      if (code === 'PASS_ALREADY_EXISTS') return 'alreadyAdded';
      // Cancelling isn't a failure: the pass was offered, and the shopper declined.
      return code === 'USER_CANCELLED' ? 'offered' : 'failed';
    }
  },
};

export const wallet = Platform.OS === 'ios' ? appleWallet : googleWallet;
