import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { Linking } from 'react-native';
import type { Location } from './types';

export type { Position } from './types';

export const location: Location = {
  async askPermission(onLeave) {
    const { granted, canAskAgain } = await getForegroundPermissionsAsync();
    if (granted || !canAskAgain) return;
    onLeave();
    await requestForegroundPermissionsAsync().catch(() => {});
  },

  openSettings: () => void Linking.openSettings().catch(() => {}),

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
