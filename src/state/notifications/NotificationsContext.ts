import { createContext, useContext } from 'react';
import type { PushMessagesQuery } from '@/api/types.generated';
import type { Answer } from '@/client/answers';

export type PushMessage = NonNullable<NonNullable<PushMessagesQuery['pushMessages']>['pushMessages']>[number];

export interface NotificationsContextValue {
  notifications: PushMessage[];
  unreadNotificationsCount: number;
  /** The first request of the list is under way. */
  isLoading: boolean;
  isRefetching: boolean;
  onRefetch: () => Promise<Answer<PushMessagesQuery>>;
  onMarkAllPushMessagesAsRead: () => Promise<void>;
}

export const NotificationsContext = createContext<NotificationsContextValue | null>(null);

export function useNotifications(): NotificationsContextValue {
  const value = useContext(NotificationsContext);
  if (!value) throw new Error('useNotifications must be used within a NotificationsProvider');
  return value;
}
