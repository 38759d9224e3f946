import type { DocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { refetchAfterCacheWrites } from './mutations';

/** Returns a function that refetches these queries wherever a screen shows them. It never rejects. */
export function useRefetchActive(documents: DocumentNode[]) {
  const client = useApolloClient();
  return () => refetchAfterCacheWrites(client, documents);
}
