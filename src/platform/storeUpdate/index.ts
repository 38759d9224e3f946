import { checkForUpdate, startUpdate } from 'expo-in-app-updates';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- the system's own question, beside the store's
import { Alert } from 'react-native';
import { device } from '@/platform/device';
import { translate } from '@/translations';
import type { StoreUpdate } from './types';

/** iOS has no updates within the app: the question leads to the store. */
function ask(isForced: boolean) {
  const update = { onPress: () => void startUpdate().catch(() => {}) };
  Alert.alert(
    translate('screen.update.modal.title'),
    translate('screen.update.modal.message'),
    isForced
      ? [{ ...update, text: translate('screen.update.modal.options.install_now') }]
      : [
          { ...update, text: translate('screen.update.modal.options.update') },
          { text: translate('screen.update.modal.options.cancel'), style: 'cancel' },
        ],
    { cancelable: !isForced },
  );
}

export const storeUpdate: StoreUpdate = {
  isDue: async () => (await checkForUpdate()).updateAvailable,
  async start({ isForced }) {
    if (device.os === 'ios') ask(isForced);
    else await startUpdate(isForced);
  },
};
