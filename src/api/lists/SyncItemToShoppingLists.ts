/*
 * Syncs products to the chosen shopping lists. Recovery fetches the lists again and reports
 * success only if each chosen list holds each id in modelIds.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation, refusedIfEmpty } from '@/client/operations';
import { SHOPPING_LISTS_QUERY } from '@/api/lists/ShoppingLists';
import type { SyncItemToShoppingListsMutation, SyncItemToShoppingListsMutationVariables } from '@/api/types.generated';

export const SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION: Operation<
  SyncItemToShoppingListsMutation,
  SyncItemToShoppingListsMutationVariables
> = gql`
  mutation SyncItemToShoppingLists($modelId: String!, $modelIds: [String!], $shoppingListIds: [String!]!) {
    syncItemToShoppingLists(modelId: $modelId, modelIds: $modelIds, shoppingListIds: $shoppingListIds) {
      success
    }
  }
`;

const done: SyncItemToShoppingListsMutation = {
  syncItemToShoppingLists: { __typename: 'SuccessResponse', success: 'success' },
};

export const useSyncItemToShoppingListsMutation = mutationHook(SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION, {
  refusal: refusedIfEmpty,
  recovery:
    ({ modelIds, shoppingListIds }, client) =>
    async () => {
      const { shoppingLists } = await fetchFresh(client, SHOPPING_LISTS_QUERY, {});
      const containsAll = (id: string) => {
        // Stays undefined for a list that isn't found, and such a list then fails for any wanted
        // id.
        const listedIds = shoppingLists.find((list) => list.id === id)?.items.map(({ modelId }) => modelId);
        // The flat call lets a single id and an array of ids go the same way, and null becomes an
        // empty array. With 'a' and 'b' wanted and only 'a' listed, the list fails.
        return [modelIds ?? []].flat().every((modelId) => listedIds?.includes(modelId));
      };
      // One list that falls short makes the whole result undefined, even if the others have the
      // items.
      return [shoppingListIds].flat().every(containsAll) ? done : undefined;
    },
  refetchQueries: [SHOPPING_LISTS_QUERY],
});
