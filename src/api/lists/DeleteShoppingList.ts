import { askAnew } from '@/client/askAnew';
import { gql } from '@/client/gql';
import { mutationHook, unlessSaid, type Operation } from '@/client/operations';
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

const done: DeleteShoppingListMutation = { deleteShoppingList: { __typename: 'SuccessResponse', success: 'deleted' } };

export const useDeleteShoppingListMutation = mutationHook(DELETE_SHOPPING_LIST_MUTATION, {
  refusal: unlessSaid('deleted'),
  trace:
    ({ deleteShoppingListId: deletedId }, client) =>
    async () => {
      const { shoppingLists } = await askAnew(client, SHOPPING_LISTS_QUERY, {});
      return shoppingLists.some(({ id }) => id === deletedId) ? undefined : done;
    },
  makesOld: [SHOPPING_LISTS_QUERY],
});
