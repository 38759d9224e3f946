/*
 * Adds one named item to several club shopping lists, and can tell from the lists themselves
 * whether the item arrived. Recovery counts the items of that name in the cached lists, then again
 * in freshly fetched ones, and a higher count stands for the success answer.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CLUB_SHOPPING_LISTS_QUERY } from '@/api/lists/ClubShoppingLists';
import type {
  AddItemToClubShoppingListsMutation,
  AddItemToClubShoppingListsMutationVariables,
  ClubShoppingListsQuery,
} from '@/api/types.generated';
import { isSameText } from '@/utils/isSameText';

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

const done: AddItemToClubShoppingListsMutation = {
  addItemToClubShoppingLists: { __typename: 'SuccessResponse', success: 'added' },
};

/** Counts the items with this name in these lists. One list may have several. */
const countItems = ({ clubShoppingLists: lists }: ClubShoppingListsQuery, ids: string | string[], name: string) =>
  lists.flatMap(({ id, items }) => (ids.includes(id) ? items : [])).filter((item) => isSameText(item.name, name))
    .length;

export const useAddItemToClubShoppingListsMutation = mutationHook(ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION, {
  // Some back ends add the item and return nothing.
  refusal: () => undefined,
  recovery: ({ clubShoppingListIds: ids, name }, client) => {
    // Read here and not in the returned function, since the count has to come from before the
    // fresh fetch.
    const before = client.readQuery({ query: CLUB_SHOPPING_LISTS_QUERY });
    // Without cached lists there is no count to compare with, so no check is returned.
    if (!before) return undefined;
    return async () => {
      const now = await fetchFresh(client, CLUB_SHOPPING_LISTS_QUERY, {});
      // Finding the name isn't enough, as the item may have been there already. With one 'Milk'
      // before, two now gives done, and one now gives undefined.
      return countItems(now, ids, name) > countItems(before, ids, name) ? done : undefined;
    };
  },
  refetchQueries: [CLUB_SHOPPING_LISTS_QUERY],
});
