/*
 * Renames a shopping list by its id. Setting the same name twice ends in the same state, which is
 * why it can be marked idempotent. The lists query is refetched because it carries the name.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import { SHOPPING_LISTS_QUERY } from '@/api/lists/ShoppingLists';
import type { UpdateShoppingListMutation, UpdateShoppingListMutationVariables } from '@/api/types.generated';

export const UPDATE_SHOPPING_LIST_MUTATION: Operation<UpdateShoppingListMutation, UpdateShoppingListMutationVariables> =
  gql`
    mutation UpdateShoppingList($updateShoppingListId: String!, $name: String!) {
      updateShoppingList(id: $updateShoppingListId, name: $name) {
        message
      }
    }
  `;

export const useUpdateShoppingListMutation = mutationHook(UPDATE_SHOPPING_LIST_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('updated'),
  refetchQueries: [SHOPPING_LISTS_QUERY],
});
