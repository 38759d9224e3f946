import { notifications } from '@/platform/notifications';

const patience = 3000;

/** Where push messages find this device. Who logs in or out doesn't wait long for it. */
export const readPushToken = (): Promise<string | null> =>
  new Promise((resolve) => {
    const timer = setTimeout(() => resolve(null), patience);
    notifications
      .getToken()
      .catch(() => null)
      .then((token) => {
        clearTimeout(timer);
        resolve(token);
      });
  });
