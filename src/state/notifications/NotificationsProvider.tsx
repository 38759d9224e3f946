import { useEffect, useEffectEvent, useRef, useState, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import {
  ClickTargetType,
  PUSH_MESSAGES_QUERY,
  useAddUserPushTokenMutation,
  useMarkAllPushMessagesAsReadMutation,
  usePushMessagesQuery,
} from '@/api';
import { captureError } from '@/analytics/crashReports';
import { useTrackUserClick } from '@/analytics/useTrackUserClick';
import { cacheAccess } from '@/client/cache';
import { isInitialLoading, isRefetching } from '@/client/queryProgress';
import { useActionLink } from '@/hooks/useActionLink';
import { useOnForeground } from '@/hooks/useOnForeground';
import { notifications as device } from '@/platform/notifications';
import type { PushMessage as ReceivedMessage, Tap } from '@/platform/notifications/types';
import { useApp } from '@/state/app/AppContext';
import { useConnection } from '@/state/connection/ConnectionContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { createDebounceTime } from '@/utils/debounceTime';
import { toServerDay } from '@/utils/toServerTime';
import { messageAction } from './messageAction';
import { NotificationsContext, type PushMessage } from './NotificationsContext';

const twoWeeks = 14 * 24 * 60 * 60 * 1000;
/** The back end expects the later day as `initialDate`. */
const period = () => ({ initialDate: toServerDay(Date.now()), finalDate: toServerDay(Date.now() - twoWeeks) });

/** Only logs an error: a notification that the device can't show mustn't stop anything else. */
const logErrors = (promise: Promise<void>) => promise.catch((error) => console.log('Notification failed:', error));

const noMessages: PushMessage[] = [];
const debounceTime = createDebounceTime();

/** Provides the shopper's messages, and has the device show and open those that arrive. */
export function NotificationsProvider({ children }: PropsWithChildren) {
  const { isOnline } = useConnection();
  const { isLoggedIn } = useConsumer();
  const { hideFakeSplash } = useApp();
  const openAction = useActionLink();
  const { trackUserClick } = useTrackUserClick();

  const query = usePushMessagesQuery({
    variables: period(),
    context: { canWait: true },
  });
  const onRefetch = () => query.refetch(period());
  const notifications = query.data?.pushMessages?.pushMessages ?? noMessages;

  // These no longer count as unread, but the list still marks them for a while, so that the shopper sees what's new.
  const [seenIds, setSeenIds] = useState<string[]>([]);
  const unread = notifications.filter(({ id, read }) => read === false && !seenIds.includes(id)).length;
  const isCounted = query.data !== undefined;
  useEffect(() => {
    // With a count of 0, phones also remove all notifications that they show.
    if (isCounted) void logErrors(device.setBadge(unread));
  }, [isCounted, unread]);

  const [markAllAsRead] = useMarkAllPushMessagesAsReadMutation({
    optimisticResponse: { markAllPushMessagesAsRead: { __typename: 'MessageResponse', message: 'marked' } },
    update(cache) {
      cache.updateQuery({ query: PUSH_MESSAGES_QUERY, variables: period() }, (cached) => {
        const inbox = cached?.pushMessages;
        return inbox && { pushMessages: { ...inbox, pushMessages: inbox.pushMessages.map(markAsRead) } };
      });
    },
    onCompleted: () => setSeenIds([]),
    onError: (error) => console.log('Erro ao marcar todas as mensagens como lidas:', error),
  });
  const onMarkAllPushMessagesAsRead = async () => {
    // Reads the cache, because the response that the caller has just awaited may not have rendered yet.
    const inbox = cacheAccess.readQuery(PUSH_MESSAGES_QUERY, { variables: period() })?.pushMessages;
    setSeenIds(inbox?.pushMessages.map(({ id }) => id) ?? []);
    if (isLoggedIn) debounceTime(() => void markAllAsRead(), 2000);
    await logErrors(device.clear());
  };

  const [addPushToken] = useAddUserPushTokenMutation({ onError: () => {} });
  const isRegistered = useRef(false);
  const register = async () => {
    if (isRegistered.current) return;
    isRegistered.current = true;
    try {
      const pushToken = await device.getToken();
      if (!pushToken) return;
      const { data: added } = await addPushToken({ variables: { pushToken } });
      // After a failure, this is retried when the network or the shopper returns.
      isRegistered.current = Boolean(added);
      if (added) void onRefetch();
    } catch (error) {
      isRegistered.current = false;
      captureError(error);
    }
  };
  const onOnline = useEffectEvent(register);
  useEffect(() => {
    if (isOnline) void onOnline();
  }, [isOnline]);
  useOnForeground(() => void register());

  const receive = useEffectEvent(async (message: ReceivedMessage, isShown: boolean) => {
    if (!isShown) {
      if (!message.title) return;
      await logErrors(device.show(message));
    }
    void onRefetch();
  });
  const open = useEffectEvent(({ action: text, id }: Tap) => {
    const action = messageAction(text);
    if (!action) return;
    trackUserClick({ clickTargetId: id, clickTargetType: ClickTargetType.NOTIFICATION });
    hideFakeSplash();
    openAction(action);
  });
  const onAppStateChange = useEffectEvent(() => void onRefetch());
  useEffect(() => {
    void logErrors(device.requestPermission());
    const appState = AppState.addEventListener('change', () => onAppStateChange());
    const cleanups = [
      () => appState.remove(),
      device.onArrival((message, isShown) => void receive(message, isShown)),
      device.onTap((tap) => open(tap)),
    ];
    return () => cleanups.forEach((stop) => stop());
  }, []);

  return (
    <NotificationsContext
      value={{
        notifications,
        unreadNotificationsCount: unread,
        // Not `query.loading`, which is false if a refresh has replaced the first request.
        isLoading: isInitialLoading(query),
        isRefetching: isRefetching(query),
        hasFailed: query.error !== undefined,
        onRefetch,
        onMarkAllPushMessagesAsRead,
      }}
    >
      {children}
    </NotificationsContext>
  );
}

const markAsRead = (message: PushMessage) => ({ ...message, read: true });
