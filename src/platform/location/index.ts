import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { storage } from '@/platform/storage';
import type { Location } from './types';

export type { Position } from './types';

// Android would offer to switch its location on, which takes the shopper out of the app: back from a refusal, the app
// reads the position again and so would bring up the same question for ever.
const quietly = { mayShowUserSettingsDialog: false };

const ASKED = 'hasAskedForPosition';

/** The one that is open: whoever else needs the permission waits for the same answer. */
let question: Promise<unknown> | undefined;

export const location: Location = {
  async askPermission(onLeave) {
    const { granted, canAskAgain } = await getForegroundPermissionsAsync();
    // Expo's record of a final refusal comes along in Android's backup, to a new phone that has never asked.
    if (granted || (!canAskAgain && storage.get(ASKED))) return;
    storage.set(ASKED, 'true');
    onLeave();
    question ??= requestForegroundPermissionsAsync()
      .catch(() => {})
      .finally(() => (question = undefined));
    await question;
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
