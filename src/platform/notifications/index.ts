import { getApps } from '@react-native-firebase/app';
import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { storage } from '@/platform/storage';
import { taps } from './taps';
import type { DeviceNotifications, PushMessage } from './types';

const channelId = 'default';
/**
 * The prefix of the ids of the app's own notifications. Taps on those that the system shows are reported by Firebase.
 */
const ownIdPrefix = 'message-';

const hasService = () => getApps().length > 0;

const toPushMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  action: data?.action as string | undefined,
});

const OPENED_KEY = 'openedMessages';

/**
 * Firebase may report a tap twice, by its event and as the notification that opened the app. Android may repeat it days
 * later: if the system has killed the app, it restarts it in the same way as the last time.
 */
function reportOpened(message: RemoteMessage | null) {
  if (!message) return;
  const { messageId } = message;
  const opened = storage.get(OPENED_KEY)?.split(' ') ?? [];
  if (messageId) {
    if (opened.includes(messageId)) return;
    storage.set(OPENED_KEY, [messageId, ...opened].slice(0, 20).join(' '));
  }
  taps.report({ action: toPushMessage(message).action, id: '' });
}

let lastPressed = '';

/** expo-notifications reports the tap that starts the app twice. */
function reportPressed(response: Notifications.NotificationResponse | null) {
  const request = response?.notification.request;
  if (!request?.identifier.startsWith(ownIdPrefix) || request.identifier === lastPressed) return;
  lastPressed = request.identifier;
  Notifications.clearLastNotificationResponse();
  taps.report({ action: request.content.data?.action as string | undefined, id: request.identifier });
}

let isListening = false;

/** Listens once per run of the app: the system reports some taps only once, and others to every listener. */
function listenToTaps() {
  if (isListening) return;
  isListening = true;
  Notifications.setNotificationHandler({
    handleNotification: async ({ request }) => {
      const isOwn = request.identifier.startsWith(ownIdPrefix);
      return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false };
    },
  });
  onNotificationOpenedApp(getMessaging(), reportOpened);
  Notifications.addNotificationResponseReceivedListener(reportPressed);
  reportPressed(Notifications.getLastNotificationResponse());
}

export const notifications: DeviceNotifications = {
  async requestPermission() {
    if (hasService()) await Notifications.requestPermissionsAsync();
  },
  getToken: async () => (hasService() ? getToken(getMessaging()) : null),
  onArrival(listener) {
    if (!hasService()) return () => {};
    setBackgroundMessageHandler(getMessaging(), async (message) => listener(toPushMessage(message), true));
    return onMessage(getMessaging(), (message) => listener(toPushMessage(message), false));
  },
  onTap(listener) {
    if (hasService()) {
      listenToTaps();
      // Checked each time, because Android may destroy the app's activity and create another one while the code keeps
      // running.
      void getInitialNotification(getMessaging()).then(reportOpened);
    }
    return taps.listen(listener);
  },
  async show({ title, body, action }) {
    await Notifications.setNotificationChannelAsync(channelId, {
      name: 'Default Channel',
      importance: Notifications.AndroidImportance.HIGH,
    });
    await Notifications.scheduleNotificationAsync({
      identifier: `${ownIdPrefix}${Date.now()}`,
      content: { title, body, data: { action } },
      trigger: { channelId },
    });
  },
  clear: () => Notifications.dismissAllNotificationsAsync(),
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count);
  },
};
