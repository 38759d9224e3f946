import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import type { Location } from './types';

export type { Position } from './types';

export const location: Location = {
  async askPermission(onLeave) {
    const { granted, canAskAgain } = await getForegroundPermissionsAsync();
    if (granted || !canAskAgain) return;
    onLeave();
    await requestForegroundPermissionsAsync().catch(() => {});
  },

  getPosition: () => getCurrentPositionAsync(),

  watchPosition(onMove) {
    const watch = watchPositionAsync({}, onMove);
    // Without a permission there's nothing to end.
    watch.catch(() => {});
    return () =>
      void watch.then(
        (subscription) => subscription.remove(),
        () => {},
      );
  },
};
