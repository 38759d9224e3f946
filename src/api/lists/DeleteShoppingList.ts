import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { DeleteShoppingListMutation, DeleteShoppingListMutationVariables } from '@/api/types.generated';

export const DELETE_SHOPPING_LIST_MUTATION: Operation<DeleteShoppingListMutation, DeleteShoppingListMutationVariables> =
  gql`
    mutation DeleteShoppingList($deleteShoppingListId: String!) {
      deleteShoppingList(id: $deleteShoppingListId) {
        success
      }
    }
  `;

export const useDeleteShoppingListMutation = mutationHook(DELETE_SHOPPING_LIST_MUTATION);
