import { useState, type ReactNode } from 'react';
import { ApolloProvider } from '@apollo/client/react';
import { startClient } from './client';
import type { RefreshOperation } from './refreshTokens';

interface GraphClientProviderProps {
  /** Handed in, because the operations stand above the client. */
  refreshOperation: RefreshOperation;
  children: ReactNode;
}

/** The client exists from the first render on: what it restores is read at once. */
export function GraphClientProvider({ refreshOperation, children }: GraphClientProviderProps) {
  const [client] = useState(() => startClient(refreshOperation));
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}
