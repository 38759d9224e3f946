import { checkForUpdate, startUpdate } from 'expo-in-app-updates';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- a native prompt, like the app store's own
import { Alert } from 'react-native';
import { device } from '@/platform/device';
import { translate } from '@/translations';
import type { AppUpdate } from './types';

/** iOS has no updates within the app: this prompt leads to the App Store. */
function promptUpdate(isForced: boolean) {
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

export const appUpdate: AppUpdate = {
  isAvailable: async () => (await checkForUpdate()).updateAvailable,
  async start({ isForced }) {
    if (device.os === 'ios') promptUpdate(isForced);
    else await startUpdate(isForced);
  },
};
