import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CLUB_SHOPPING_LISTS_QUERY } from '@/api/lists/ClubShoppingLists';
import type { CreateClubShoppingListMutation, CreateClubShoppingListMutationVariables } from '@/api/types.generated';

export const CREATE_CLUB_SHOPPING_LIST_MUTATION: Operation<
  CreateClubShoppingListMutation,
  CreateClubShoppingListMutationVariables
> = gql`
  mutation CreateClubShoppingList($name: String!, $items: [ClubShoppingListItemInput!]) {
    createClubShoppingList(name: $name, items: $items) {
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

export const useCreateClubShoppingListMutation = mutationHook(CREATE_CLUB_SHOPPING_LIST_MUTATION, {
  makesOld: [CLUB_SHOPPING_LISTS_QUERY],
});
