import type { DocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { refetchActive } from './mutations';

/** Gives a function that asks these queries again, wherever a screen shows them. It never rejects. */
export function useRefetchActive(documents: DocumentNode[]) {
  const client = useApolloClient();
  return async () => {
    // Apollo hands an edit of the cache to its queries one timer later, and not at all to one that is asking by then.
    await new Promise((resolve) => setTimeout(resolve));
    await refetchActive(client, documents);
  };
}
