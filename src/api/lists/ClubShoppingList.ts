/*
 * Fetches one club shopping list by its id, with the name and checked state of its items, and
 * builds the query hook for it.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ClubShoppingListQuery, ClubShoppingListQueryVariables } from '@/api/types.generated';

export const CLUB_SHOPPING_LIST_QUERY: Operation<ClubShoppingListQuery, ClubShoppingListQueryVariables> = gql`
  query ClubShoppingList($clubShoppingListId: ID!) {
    clubShoppingList(id: $clubShoppingListId) {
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

export const useClubShoppingListQuery = queryHook(CLUB_SHOPPING_LIST_QUERY);
