/*
 * Creates a club shopping list, optionally with items. If recovery is used, it looks in the
 * freshly fetched lists for one with the requested name whose id wasn't in the cached lists, and
 * returns it in the shape of the mutation's own answer.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CLUB_SHOPPING_LISTS_QUERY } from '@/api/lists/ClubShoppingLists';
import { findNewList } from '@/api/lists/findNewList';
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
  recovery: ({ name }, client) => {
    // Taken before the returned function runs, so that a list created in between isn't counted as
    // an old one.
    const before = client.readQuery({ query: CLUB_SHOPPING_LISTS_QUERY })?.clubShoppingLists;
    return async () => {
      const { clubShoppingLists } = await fetchFresh(client, CLUB_SHOPPING_LISTS_QUERY, {});
      const list = findNewList(name, clubShoppingLists, before);
      // Stays undefined when no new list of that name is found.
      return list && { createClubShoppingList: list };
    };
  },
  refetchQueries: [CLUB_SHOPPING_LISTS_QUERY],
});
