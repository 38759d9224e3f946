/*
 * Deletes a club shopping list by its id. An answer counts as success by the word 'deleted', and
 * recovery reaches the same result by fetching the lists again and looking for the id.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import { CLUB_SHOPPING_LISTS_QUERY } from '@/api/lists/ClubShoppingLists';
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

/**
 * Recovery hands this out in place of a server answer, so its word has to match the one given to
 * refusedUnless.
 */
const done: DeleteClubShoppingListMutation = {
  deleteClubShoppingList: { __typename: 'SuccessResponse', success: 'deleted' },
};

export const useDeleteClubShoppingListMutation = mutationHook(DELETE_CLUB_SHOPPING_LIST_MUTATION, {
  refusal: refusedUnless('deleted'),
  recovery:
    ({ deleteClubShoppingListId: deletedId }, client) =>
    async () => {
      const { clubShoppingLists } = await fetchFresh(client, CLUB_SHOPPING_LISTS_QUERY, {});
      // Absence is the proof here, so no earlier copy of the lists is needed. An id still listed
      // gives undefined.
      return clubShoppingLists.some(({ id }) => id === deletedId) ? undefined : done;
    },
  refetchQueries: [CLUB_SHOPPING_LISTS_QUERY],
});
