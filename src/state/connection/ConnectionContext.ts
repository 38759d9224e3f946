/*
 * Shares whether the back end counts as reachable; `useConnection` throws outside the provider.
 */
import { requiredContext } from '@/utils/requiredContext';

export interface ConnectionContextValue {
  isOnline: boolean;
}

export const [ConnectionContext, useConnection] = requiredContext<ConnectionContextValue>('ConnectionProvider');
