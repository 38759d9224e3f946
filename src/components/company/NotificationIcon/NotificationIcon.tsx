/*
 * Draws the bell, with a badge over its corner while there are unread messages. A press opens the
 * notifications and asks the context to mark all of them as read. The count comes from that same
 * context, and the colours from the theme's header.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { useNotifications } from '@/state/notifications/NotificationsContext';
import { useColorScheme, useTheme } from '@/theme';
import { translate } from '@/translations';

const MAX_COUNT = 25;

/** The header's bell, with the number of unread messages. */
export function NotificationIcon() {
  const { navigate } = useNavigator();
  const { unreadNotificationsCount, onMarkAllPushMessagesAsRead } = useNotifications();
  const { header } = useTheme().components;
  // The badge swaps the header's colours: its fill takes the text colour, and its number and
  // border take the background. The result may be undefined, so each use has a fallback.
  const colors = useColorScheme().composeClientColors(header);

  // A count of 25 is shown as it is, while 26 becomes 25+. The accessibility label uses the same
  // shortened text.
  const count = unreadNotificationsCount > MAX_COUNT ? `${MAX_COUNT}+` : String(unreadNotificationsCount);
  const name = translate('component.menu.notification');
  return (
    <Touchable
      testID="notificationIcon"
      accessibilityLabel={unreadNotificationsCount ? `${name}, ${count}` : name}
      hitSlop={10}
      onPress={() => {
        navigate('notifications');
        // Not awaited, so the navigation doesn't wait for it.
        void onMarkAllPushMessagesAsRead();
      }}
    >
      <AwesomeIcon icon="bell" size="2xl" {...header} />
      {unreadNotificationsCount > 0 && (
        <Container
          position="absolute"
          top={-14}
          right={-14}
          height={24}
          minWidth={24}
          px="t1/2"
          borderRadius={12}
          // Separates the badge from the bell, which has the same colour.
          borderWidth={2}
          borderColor={colors?.backgroundColor ?? 'white'}
          alignItems="center"
          justifyContent="center"
          bg={colors?.color ?? 'client.primaryDark.backgroundColor'}
        >
          <Text raw fontSize="xs" color={colors?.backgroundColor ?? 'client.primaryLight.color'}>
            {count}
          </Text>
        </Container>
      )}
    </Touchable>
  );
}
