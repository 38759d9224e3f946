/*
 * Deletes a shopping list by its id. The word 'deleted' marks success, and recovery fetches the
 * lists again and takes a missing id as a finished delete.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import { SHOPPING_LISTS_QUERY } from '@/api/lists/ShoppingLists';
import type { DeleteShoppingListMutation, DeleteShoppingListMutationVariables } from '@/api/types.generated';

export const DELETE_SHOPPING_LIST_MUTATION: Operation<DeleteShoppingListMutation, DeleteShoppingListMutationVariables> =
  gql`
    mutation DeleteShoppingList($deleteShoppingListId: String!) {
      deleteShoppingList(id: $deleteShoppingListId) {
        success
      }
    }
  `;

/**
 * Has the shape of a real answer and the same word that refusedUnless expects.
 */
const done: DeleteShoppingListMutation = { deleteShoppingList: { __typename: 'SuccessResponse', success: 'deleted' } };

export const useDeleteShoppingListMutation = mutationHook(DELETE_SHOPPING_LIST_MUTATION, {
  refusal: refusedUnless('deleted'),
  recovery:
    ({ deleteShoppingListId: deletedId }, client) =>
    async () => {
      const { shoppingLists } = await fetchFresh(client, SHOPPING_LISTS_QUERY, {});
      // With lists 1 and 3 left, a delete of 2 gives done, while a delete of 3 gives undefined
      // because it is still there.
      return shoppingLists.some(({ id }) => id === deletedId) ? undefined : done;
    },
  refetchQueries: [SHOPPING_LISTS_QUERY],
});
