import type { DocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { refetchAfterEdits } from './mutations';

/** Gives a function that asks these queries again, wherever a screen shows them. It never rejects. */
export function useRefetchActive(documents: DocumentNode[]) {
  const client = useApolloClient();
  return () => refetchAfterEdits(client, documents);
}
