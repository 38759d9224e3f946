import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import type { Location } from './types';

export type { Position } from './types';

// Android would offer to switch its location on, which takes the shopper out of the app: back from a refusal, the app
// reads the position again and so would bring up the same question for ever.
const quietly = { mayShowUserSettingsDialog: false };

export const location: Location = {
  async askPermission(onLeave) {
    const { granted, canAskAgain } = await getForegroundPermissionsAsync();
    if (granted || !canAskAgain) return;
    onLeave();
    await requestForegroundPermissionsAsync().catch(() => {});
  },

  getPosition: () => getCurrentPositionAsync(quietly),

  watchPosition(onMove) {
    const watch = watchPositionAsync(quietly, onMove);
    // Without a permission there's nothing to end.
    watch.catch(() => {});
    return () =>
      void watch.then(
        (subscription) => subscription.remove(),
        () => {},
      );
  },
};
