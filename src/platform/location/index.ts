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

// Android would offer to switch its location on, which takes the shopper out of the app: back from a refusal, the app
// reads the position again and so would bring up the same question for ever.
const quietly = { mayShowUserSettingsDialog: false };

const ASKED = 'hasAskedForPosition';

/** A permission for "only this time" ends with the app. After an earlier refusal Expo takes that for a final one. */
const noteAnswer = ({ granted }: { granted: boolean }) => {
  if (granted) storage.remove(ASKED);
};

async function mayAsk() {
  const permission = await getForegroundPermissionsAsync();
  noteAnswer(permission);
  const { granted, canAskAgain } = permission;
  // Expo's record of a final refusal comes along in Android's backup, to a new phone that has never asked.
  return !granted && (canAskAgain || !storage.get(ASKED));
}

/** An answer may arrive before the shopper is back from the question. */
const untilBack = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** One for all, and open until she's back: who looks for the position then would ask again, after each refusal anew. */
let question: Promise<void> | undefined;

export const location: Location = {
  async askPermission(onLeave) {
    if (!question && !(await mayAsk())) return;
    onLeave();
    storage.set(ASKED, 'true');
    question ??= requestForegroundPermissionsAsync()
      .then(noteAnswer)
      .catch(() => {})
      .then(untilBack)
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
