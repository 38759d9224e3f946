/*
 * Shows the push messages in a list with a sticky title and covers loading, failure and emptiness.
 * The hook refetches once on mount and again on pull or retry, and each successful refetch is
 * followed by marking everything as read. The messages and their loading flags come from the
 * notifications context; only the refresh indicator is local state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { Screen } from '@/components/Screen/Screen';
import { Separator } from '@/components/Separator/Separator';
import { SwingingIcon } from '@/components/SwingingIcon/SwingingIcon';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNotifications } from '@/state/notifications/NotificationsContext';
import { useFeaturedTitleColor } from '@/theme';
import { NotificationItem, NotificationShimmerItem } from './NotificationItem';

function useNotificationsScreen() {
  const { onRefetch, onMarkAllPushMessagesAsRead } = useNotifications();
  const [isRefetchingScreen, setIsRefetchingScreen] = useState(false);

  // Marking waits for the refetch, so a failed load marks nothing as read. The rejection is
  // swallowed because the list reports failure through `hasFailed`, and the returned promise does
  // not wait for the marking.
  const refresh = () =>
    onRefetch().then(
      () => void onMarkAllPushMessagesAsRead(),
      () => {},
    );
  // An effect event sees the latest `refresh` without being a dependency, so the effect below can
  // keep its empty list and run only on mount instead of after each render.
  const onOpen = useEffectEvent(refresh);
  useEffect(() => void onOpen(), []);

  // Only a refresh asked for by the user sets this flag; the refetch on mount leaves the pull
  // indicator alone.
  const onRefetchNotifications = () => {
    setIsRefetchingScreen(true);
    void refresh().finally(() => setIsRefetchingScreen(false));
  };
  return { isRefetchingScreen, onRefetchNotifications };
}

/** The messages of the last two weeks. Opening the screen marks them as read. */
export function NotificationsScreen() {
  const { notifications, isLoading, hasFailed } = useNotifications();
  const { isRefetchingScreen, onRefetchNotifications } = useNotificationsScreen();
  const titleColor = useFeaturedTitleColor();

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      backgroundColor="backgroundDefault"
      bgStatusBar="client.primary.backgroundColor"
    >
      <List
        testID="notificationsList"
        px="t5"
        items={notifications}
        keyExtractor={({ id }) => id}
        renderItem={(message) => <NotificationItem message={message} />}
        stickyHeader
        header={
          <Container bg="backgroundDefault" pt="t5" gap="t2">
            <Text alternative fontSize="3xl" fontWeight="600" textAlign="center" color={titleColor}>
              screen.notifications.title
            </Text>
            {notifications.length > 0 && <Separator color="gray.300" />}
          </Container>
        }
        // `empty` has the loading state instead, so that the title shows from the start.
        placeholder={null}
        empty={isLoading ? <NotificationShimmerItem /> : <NoNotificationFound />}
        failure={hasFailed ? <TryAgain onPress={onRefetchNotifications} /> : undefined}
        onRefresh={onRefetchNotifications}
        isRefreshing={isRefetchingScreen}
      />
    </Screen>
  );
}

/**
 * Used only once loading is over; until then the list's `empty` slot holds the shimmer rows.
 */
const NoNotificationFound = () => (
  <Container flexGrow={1} alignItems="center" justifyContent="center" gap="t2" py="t8">
    <SwingingIcon icon="bell" size={160} />
    <Text fontSize="md" fontWeight="600" color="black" textAlign="center" mt="t5">
      screen.notifications.no_notifications_found.title
    </Text>
    <Text color="gray.600" textAlign="center">
      screen.notifications.no_notifications_found.description
    </Text>
  </Container>
);
