import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CLUB_SHOPPING_LISTS_QUERY } from '@/api/lists/ClubShoppingLists';
import type {
  AddItemToClubShoppingListsMutation,
  AddItemToClubShoppingListsMutationVariables,
} from '@/api/types.generated';

export const ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION: Operation<
  AddItemToClubShoppingListsMutation,
  AddItemToClubShoppingListsMutationVariables
> = gql`
  mutation AddItemToClubShoppingLists($clubShoppingListIds: [ID!]!, $name: String!) {
    addItemToClubShoppingLists(clubShoppingListIds: $clubShoppingListIds, name: $name) {
      success
    }
  }
`;

export const useAddItemToClubShoppingListsMutation = mutationHook(ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION, {
  makesOld: [CLUB_SHOPPING_LISTS_QUERY],
});
