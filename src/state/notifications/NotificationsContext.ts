import type { PushMessagesQuery } from '@/api/types.generated';
import type { Answer } from '@/client/answers';
import { requiredContext } from '@/utils/requiredContext';

export type PushMessage = NonNullable<NonNullable<PushMessagesQuery['pushMessages']>['pushMessages']>[number];

export interface NotificationsContextValue {
  notifications: PushMessage[];
  unreadNotificationsCount: number;
  /** The first request of the list is under way. */
  isLoading: boolean;
  isRefetching: boolean;
  /** The last request of the list. */
  hasFailed: boolean;
  onRefetch: () => Promise<Answer<PushMessagesQuery>>;
  onMarkAllPushMessagesAsRead: () => Promise<void>;
}

export const [NotificationsContext, useNotifications] =
  requiredContext<NotificationsContextValue>('NotificationsProvider');
