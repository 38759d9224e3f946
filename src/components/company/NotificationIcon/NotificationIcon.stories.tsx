/*
 * Shows the bell with no, some and many unread messages, on the header's colours. withUnread turns
 * a count into a decorator that wraps the story in a notifications context with that count.
 */
import type { ComponentType } from 'react';
import { Container } from '@/components/Container/Container';
import { NotificationsContext, type NotificationsContextValue } from '@/state/notifications/NotificationsContext';
import { useTheme } from '@/theme';
import { NotificationIcon } from './NotificationIcon';

function Header({ unread, children }: { unread: number; children: React.ReactNode }) {
  const { header } = useTheme().components;
  const notifications = { unreadNotificationsCount: unread, onMarkAllPushMessagesAsRead: async () => {} };
  return (
    <NotificationsContext value={notifications as NotificationsContextValue}>
      <Container {...header} p="t6" alignItems="flex-end">
        {children}
      </Container>
    </NotificationsContext>
  );
}

const withUnread = (unread: number) => ({
  decorators: [
    (Story: ComponentType) => (
      <Header unread={unread}>
        <Story />
      </Header>
    ),
  ],
});

export default { title: 'NotificationIcon', component: NotificationIcon };

/**
 * The badge is left out at zero.
 */
export const NothingNew = withUnread(0);
export const Some = withUnread(3);
/**
 * Above the limit of 25, so the badge reads 25+.
 */
export const Many = withUnread(30);
