import { createContext, useContext } from 'react';

export interface ConnectionContextValue {
  isOnline: boolean;
}

export const ConnectionContext = createContext<ConnectionContextValue | null>(null);

export function useConnection(): ConnectionContextValue {
  const value = useContext(ConnectionContext);
  if (!value) throw new Error('useConnection must be used within a ConnectionProvider');
  return value;
}
