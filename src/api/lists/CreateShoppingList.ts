/*
 * Creates an empty shopping list from a name. Recovery compares the cached lists with freshly
 * fetched ones and answers with the new list of that name, if there is one.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { findNewList } from '@/api/lists/findNewList';
import { SHOPPING_LISTS_QUERY } from '@/api/lists/ShoppingLists';
import type { CreateShoppingListMutation, CreateShoppingListMutationVariables } from '@/api/types.generated';

export const CREATE_SHOPPING_LIST_MUTATION: Operation<CreateShoppingListMutation, CreateShoppingListMutationVariables> =
  gql`
    mutation CreateShoppingList($name: String!) {
      createShoppingList(name: $name) {
        id
        name
      }
    }
  `;

export const useCreateShoppingListMutation = mutationHook(CREATE_SHOPPING_LIST_MUTATION, {
  recovery: ({ name }, client) => {
    // The old lists must be read before the fresh fetch. If 'Party' had id 1 before and ids 1 and
    // 2 exist now, the one with id 2 is the new list.
    const before = client.readQuery({ query: SHOPPING_LISTS_QUERY })?.shoppingLists;
    return async () => {
      const { shoppingLists } = await fetchFresh(client, SHOPPING_LISTS_QUERY, {});
      const list = findNewList(name, shoppingLists, before);
      return list && { createShoppingList: list };
    };
  },
  refetchQueries: [SHOPPING_LISTS_QUERY],
});
