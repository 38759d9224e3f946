import { askAnew } from '@/client/askAnew';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CLUB_SHOPPING_LISTS_QUERY } from '@/api/lists/ClubShoppingLists';
import { newList } from '@/api/lists/newList';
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
  trace: ({ name }, client) => {
    const before = client.readQuery({ query: CLUB_SHOPPING_LISTS_QUERY })?.clubShoppingLists;
    return async () => {
      const { clubShoppingLists } = await askAnew(client, CLUB_SHOPPING_LISTS_QUERY, {});
      const list = newList(name, clubShoppingLists, before);
      return list && { createClubShoppingList: list };
    };
  },
  makesOld: [CLUB_SHOPPING_LISTS_QUERY],
});
