/*
 * Shows the logo on both backgrounds, inside a context that reports 3 unread notifications.
 */
import { NotificationsContext, type NotificationsContextValue } from '@/state/notifications/NotificationsContext';
import { Logo } from './Logo';

/**
 * Holds just these two members of the context. The cast in the decorator hides that from the type
 * checker, so a component that reads another one gets `undefined`.
 */
const messages = { unreadNotificationsCount: 3, onMarkAllPushMessagesAsRead: async () => {} };

export default {
  title: 'Logo',
  component: Logo,
  args: { transparent: false },
  decorators: [
    (Story: () => React.ReactNode) => (
      <NotificationsContext value={messages as unknown as NotificationsContextValue}>
        <Story />
      </NotificationsContext>
    ),
  ],
};

export const Basic = {};
export const Transparent = { args: { transparent: true } };
