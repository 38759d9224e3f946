/*
 * Removes products from one shopping list by their model ids. Recovery fetches the lists again and
 * reports success once none of those ids is left in that list.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import { SHOPPING_LISTS_QUERY } from '@/api/lists/ShoppingLists';
import type { DeleteShoppingListItemsMutation, DeleteShoppingListItemsMutationVariables } from '@/api/types.generated';

export const DELETE_SHOPPING_LIST_ITEMS_MUTATION: Operation<
  DeleteShoppingListItemsMutation,
  DeleteShoppingListItemsMutationVariables
> = gql`
  mutation DeleteShoppingListItems($shoppingListId: String!, $modelIds: [String!]) {
    deleteShoppingListItems(shoppingListId: $shoppingListId, modelIds: $modelIds) {
      success
    }
  }
`;

const done: DeleteShoppingListItemsMutation = {
  deleteShoppingListItems: { __typename: 'SuccessResponse', success: 'deleted' },
};

export const useDeleteShoppingListItemsMutation = mutationHook(DELETE_SHOPPING_LIST_ITEMS_MUTATION, {
  refusal: refusedUnless('deleted'),
  recovery:
    ({ shoppingListId, modelIds }, client) =>
    async () => {
      const { shoppingLists } = await fetchFresh(client, SHOPPING_LISTS_QUERY, {});
      const list = shoppingLists.find(({ id }) => id === shoppingListId);
      // One id left over is enough to withhold done: after removing 'a' and 'b', a list that still
      // holds 'b' gives undefined. A list that no longer exists holds none of the items, so it
      // gives done too.
      return list?.items.some(({ modelId }) => modelIds?.includes(modelId)) ? undefined : done;
    },
  refetchQueries: [SHOPPING_LISTS_QUERY],
});
