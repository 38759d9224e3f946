import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { AppState } from 'react-native';
import { storage } from '@/platform/storage';
import type { Location } from './types';

export type { Position } from './types';

// By default, Android offers to turn on location, in a dialog outside the app. When the shopper returns from it, the
// app reads the position again: after a refusal, the dialog would open again and again.
const withoutDialog = { mayShowUserSettingsDialog: false };

const ASKED_KEY = 'hasAskedForPosition';

/**
 * A permission for "only this time" ends with the app. If the shopper had refused once before, Expo then reports that
 * refusal as final. So the app forgets that it has asked, and asks again.
 */
const onPermission = ({ granted }: { granted: boolean }) => {
  if (granted) storage.remove(ASKED_KEY);
};

async function canRequestPermission() {
  const permission = await getForegroundPermissionsAsync();
  onPermission(permission);
  const { granted, canAskAgain } = permission;
  // Android's backup brings Expo's record of a final refusal to a new phone, on which the shopper was never asked.
  return !granted && (canAskAgain || !storage.get(ASKED_KEY));
}

/** The shopper's answer may arrive before the app is back in the foreground. */
const untilForeground = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/**
 * The pending request, shared by all callers. It stays pending until the app is back in the foreground: otherwise a
 * caller in between would ask again, after every refusal.
 */
let pendingRequest: Promise<void> | undefined;

export const location: Location = {
  async requestPermission(onLeave) {
    if (!pendingRequest && !(await canRequestPermission())) return;
    onLeave();
    storage.set(ASKED_KEY, 'true');
    pendingRequest ??= requestForegroundPermissionsAsync()
      .then(onPermission)
      .catch(() => {})
      .then(untilForeground)
      .finally(() => (pendingRequest = undefined));
    await pendingRequest;
  },

  getPosition: () => getCurrentPositionAsync(withoutDialog),

  watchPosition(onMove) {
    const watch = watchPositionAsync(withoutDialog, onMove);
    // Without a permission there's no subscription to remove.
    watch.catch(() => {});
    return () =>
      void watch.then(
        (subscription) => subscription.remove(),
        () => {},
      );
  },
};
