/*
 * Shows the logo with and without its own background. Logo includes the notification bell, so a
 * decorator supplies the notifications context that the bell reads.
 */
import { Container } from '@/components/Container/Container';
import { NotificationsContext, type NotificationsContextValue } from '@/state/notifications/NotificationsContext';
import { useTheme } from '@/theme';
import { Logo } from './Logo';

/**
 * Holds just the two fields that the bell uses, hence the cast below.
 */
const notifications = { unreadNotificationsCount: 3, onMarkAllPushMessagesAsRead: async () => {} };

const HeaderBackground = ({ children }: { children: React.ReactNode }) => (
  <Container {...useTheme().components.header}>{children}</Container>
);

export default {
  title: 'Logo',
  component: Logo,
  args: { transparent: false },
  decorators: [
    (Story: () => React.ReactNode) => (
      <NotificationsContext value={notifications as unknown as NotificationsContextValue}>
        <Story />
      </NotificationsContext>
    ),
  ],
};

export const Basic = {};
/**
 * Without a background of its own, the logo needs the header's colours behind it.
 */
export const Transparent = {
  args: { transparent: true },
  decorators: [
    (Story: () => React.ReactNode) => (
      <HeaderBackground>
        <Story />
      </HeaderBackground>
    ),
  ],
};
