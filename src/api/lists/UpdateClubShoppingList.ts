import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { UpdateClubShoppingListMutation, UpdateClubShoppingListMutationVariables } from '@/api/types.generated';

export const UPDATE_CLUB_SHOPPING_LIST_MUTATION: Operation<
  UpdateClubShoppingListMutation,
  UpdateClubShoppingListMutationVariables
> = gql`
  mutation UpdateClubShoppingList(
    $updateClubShoppingListId: String!
    $name: String!
    $items: [ClubShoppingListItemInput!]
  ) {
    updateClubShoppingList(id: $updateClubShoppingListId, name: $name, items: $items) {
      __typename
      id
      name
      items {
        name
        checked
      }
    }
  }
`;

export const useUpdateClubShoppingListMutation = mutationHook(UPDATE_CLUB_SHOPPING_LIST_MUTATION, {
  idempotent: true,
});

/** For the items. It replaces them all, so it isn't resent as it was: another phone may have changed them since. */
export const useUpdateClubShoppingListItemsMutation = mutationHook(UPDATE_CLUB_SHOPPING_LIST_MUTATION, {
  refusal: neverRefused,
});
