import { useState, type ReactNode } from 'react';
import { ApolloProvider } from '@apollo/client/react';
import { startClient } from './client';
import type { RefreshOperation } from './refreshTokens';

interface GraphClientProviderProps {
  /** Passed in, because the operations are in a layer above the client. */
  refreshOperation: RefreshOperation;
  children: ReactNode;
}

/** Creates the client during the first render, because the saved data that it restores is read at once. */
export function GraphClientProvider({ refreshOperation, children }: GraphClientProviderProps) {
  const [client] = useState(() => startClient(refreshOperation));
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}
