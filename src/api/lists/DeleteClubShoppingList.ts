import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { DeleteClubShoppingListMutation, DeleteClubShoppingListMutationVariables } from '@/api/types.generated';

export const DELETE_CLUB_SHOPPING_LIST_MUTATION: Operation<
  DeleteClubShoppingListMutation,
  DeleteClubShoppingListMutationVariables
> = gql`
  mutation DeleteClubShoppingList($deleteClubShoppingListId: String!) {
    deleteClubShoppingList(id: $deleteClubShoppingListId) {
      success
    }
  }
`;

export const useDeleteClubShoppingListMutation = mutationHook(DELETE_CLUB_SHOPPING_LIST_MUTATION);
