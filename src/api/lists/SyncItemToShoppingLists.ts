import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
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

export const useSyncItemToShoppingListsMutation = mutationHook(SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION, {
  makesOld: [SHOPPING_LISTS_QUERY],
});
