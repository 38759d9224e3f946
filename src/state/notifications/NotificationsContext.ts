import type { PushMessagesQuery } from '@/api/types.generated';
import type { OperationResult } from '@/client/operationResult';
import { requiredContext } from '@/utils/requiredContext';

export type PushMessage = NonNullable<NonNullable<PushMessagesQuery['pushMessages']>['pushMessages']>[number];

export interface NotificationsContextValue {
  notifications: PushMessage[];
  unreadNotificationsCount: number;
  /** The list is loading for the first time. */
  isLoading: boolean;
  isRefetching: boolean;
  /** The last request for the list has failed. */
  hasFailed: boolean;
  onRefetch: () => Promise<OperationResult<PushMessagesQuery>>;
  onMarkAllPushMessagesAsRead: () => Promise<void>;
}

export const [NotificationsContext, useNotifications] =
  requiredContext<NotificationsContextValue>('NotificationsProvider');
