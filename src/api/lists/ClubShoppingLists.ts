/*
 * Fetches the club shopping lists with their items. Adding to, creating or deleting club lists
 * refetches this query, and their recoveries read it.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ClubShoppingListsQuery, ClubShoppingListsQueryVariables } from '@/api/types.generated';

/**
 * Recovery matches lists by id and name and items by name, so these fields must stay selected.
 */
export const CLUB_SHOPPING_LISTS_QUERY: Operation<ClubShoppingListsQuery, ClubShoppingListsQueryVariables> = gql`
  query ClubShoppingLists {
    clubShoppingLists {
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

export const useClubShoppingListsQuery = queryHook(CLUB_SHOPPING_LISTS_QUERY);
