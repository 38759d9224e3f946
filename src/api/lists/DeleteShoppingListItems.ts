import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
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

export const useDeleteShoppingListItemsMutation = mutationHook(DELETE_SHOPPING_LIST_ITEMS_MUTATION);
