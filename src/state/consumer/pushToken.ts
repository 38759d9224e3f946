import { notifications } from '@/platform/notifications';

const TIME_LIMIT = 3000;

/** Resolves with this device's push token, or null if that fails or takes too long: login and logout wait for it. */
export const readPushToken = (): Promise<string | null> =>
  new Promise((resolve) => {
    const timer = setTimeout(() => resolve(null), TIME_LIMIT);
    notifications
      .getToken()
      .catch(() => null)
      .then((token) => {
        clearTimeout(timer);
        resolve(token);
      });
  });
